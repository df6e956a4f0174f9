import { useQuery } from "@apollo/client/react";
import { phone } from "@quorvale/device/src/simulator/phone";
import { graphql } from "@quorvale/native-components/src/graphql";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { store } from "../../store";
import { AppSubscriptions } from "../appSubscriptions";
import { AppApolloProvider } from ".";

const { logout } = reduxStore.logout.actions;
const { setAuthToken } = reduxStore.user.actions;

const nameQuery = graphql(`
  query Test_name {
    user(input: { id: 1 }) { id firstname }
  }
`);

/** Everything that was drawn for the name, in turn. */
const drawn: (string | null | undefined)[] = [];

const Name = () => {
  const { data } = useQuery(nameQuery);
  drawn.push(data?.user?.firstname);
  return <Text>Explore</Text>;
};

const requests: { authorization?: string; credentials?: string; firebasetoken?: string }[] = [];
/** Each person is called like their token. */
globalThis.fetch = async (_, { credentials, headers = {} } = {}) => {
  requests.push({ ...(headers as (typeof requests)[number]), credentials });
  const { authorization: firstname } = headers as Record<string, string>;
  return Response.json({ data: { user: { __typename: "User", firstname, id: 1 } } });
};

class Socket {
  static readonly all: Socket[] = [];
  static readonly CONNECTING = 0;
  static readonly OPEN = 1;
  readyState = Socket.CONNECTING;
  readonly sent: { type: string; payload?: object }[] = [];
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;

  readonly url: string;

  constructor(url: string) {
    this.url = url;
    Socket.all.push(this);
    setTimeout(() => {
      if (this.readyState !== Socket.CONNECTING) return;
      this.readyState = Socket.OPEN;
      this.onopen?.();
    });
  }

  send(message: string) {
    const { type, ...rest } = JSON.parse(message);
    this.sent.push({ type, ...rest });
    if (type === "connection_init") this.onmessage?.({ data: '{"type":"connection_ack"}' });
  }

  close() {
    this.readyState = 3;
  }
}
Object.assign(globalThis, { WebSocket: Socket });

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test("the app starts without a push token, and a person's data ends with the session", async () => {
  jest.useFakeTimers();
  phone.state.pushToken = null;
  await render(
    <Provider store={store}>
      <AppApolloProvider>
        <AppSubscriptions />
        <Name />
      </AppApolloProvider>
    </Provider>,
  );
  await pass(2900);
  expect(screen.queryByText("Explore")).toBeNull();
  await pass(200);
  expect(screen.getByText("Explore")).toBeTruthy();
  expect(requests).toMatchObject([{ authorization: "Bearer null", firebasetoken: "" }]);

  phone.change({ pushToken: "late" });
  await act(() => store.dispatch(setAuthToken({ token: "first", userId: 1 })));
  await pass(100);
  expect(requests.at(-1)).toMatchObject({ authorization: "Bearer first", firebasetoken: "late" });
  expect(drawn.at(-1)).toBe("Bearer first");

  requests.length = 0;
  drawn.length = 0;
  await act(() => {
    store.dispatch(logout());
    store.dispatch(setAuthToken({ token: "second", userId: 2 }));
  });
  await pass(100);
  expect(drawn).not.toContain("Bearer first");
  expect(drawn.at(-1)).toBe("Bearer second");
  // What the phone still gets at its old address is for the person before.
  expect(requests).toMatchObject([
    { authorization: "Bearer second", credentials: "omit", firebasetoken: "late" },
    { authorization: "Bearer second", firebasetoken: "late renewed" },
  ]);

  const open = Socket.all.filter(({ readyState }) => readyState === Socket.OPEN);
  expect(open).toHaveLength(1);
  expect(open[0]?.url).toBe("ws://sandbox.test/graphql");
  expect(open[0]?.sent[0]).toEqual({ type: "connection_init", payload: { authToken: "second" } });
  expect(open[0]?.sent.filter(({ type }) => type === "start")).toHaveLength(9);
});
