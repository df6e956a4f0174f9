import { useQuery } from "@apollo/client/react";
import { phone } from "@quorvale/device/src/simulator/phone";
import { graphql } from "@quorvale/native-components/src/graphql";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { configureStore } from "@reduxjs/toolkit";
import { act, render, screen } from "@testing-library/react-native";
import { AppState, Text } from "react-native";
import { Provider } from "react-redux";
import { store } from "../../store";
import { reducer } from "../../store/reducer";
import { AppSubscriptions } from "../appSubscriptions";
import { AppApolloProvider } from ".";

const { logout } = reduxStore.logout.actions;
const { setAuthToken } = reduxStore.user.actions;

const nameQuery = graphql(`
  query Test_name {
    user(input: { id: 1 }) { id firstname }
  }
`);

/** All first names that `UserName` has rendered, in order. */
const renderedNames: (string | null | undefined)[] = [];

const UserName = () => {
  const { data } = useQuery(nameQuery);
  renderedNames.push(data?.user?.firstname);
  return <Text>Explore</Text>;
};

const requests: { authorization?: string; credentials?: string; firebasetoken?: string }[] = [];
/** Simulates the server. The response contains the token of the request as the user's first name. */
globalThis.fetch = async (_, { credentials, headers = {} } = {}) => {
  requests.push({ ...(headers as (typeof requests)[number]), credentials });
  const { authorization: firstname } = headers as Record<string, string>;
  return Response.json({ data: { user: { __typename: "User", firstname, id: 1 } } });
};

class MockWebSocket {
  static readonly all: MockWebSocket[] = [];
  static readonly CONNECTING = 0;
  static readonly OPEN = 1;
  readyState = MockWebSocket.CONNECTING;
  readonly messages: { type: string; payload?: object }[] = [];
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;

  readonly url: string;

  constructor(url: string) {
    this.url = url;
    MockWebSocket.all.push(this);
    setTimeout(() => {
      if (this.readyState !== MockWebSocket.CONNECTING) return;
      this.readyState = MockWebSocket.OPEN;
      this.onopen?.();
    });
  }

  send(message: string) {
    const { type, ...rest } = JSON.parse(message);
    this.messages.push({ type, ...rest });
    if (type === "connection_init") this.onmessage?.({ data: '{"type":"connection_ack"}' });
  }

  close() {
    this.readyState = 3;
  }
}
Object.assign(globalThis, { WebSocket: MockWebSocket });

const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test("the app starts without a push token, and never shows a new user the previous one's data", async () => {
  jest.useFakeTimers();
  phone.state.pushToken = null;
  await render(
    <Provider store={store}>
      <AppApolloProvider>
        <AppSubscriptions />
        <UserName />
      </AppApolloProvider>
    </Provider>,
  );
  await advanceTime(2900);
  expect(screen.queryByText("Explore")).toBeNull();
  await advanceTime(200);
  expect(screen.getByText("Explore")).toBeTruthy();
  expect(requests).toMatchObject([{ authorization: "Bearer null", firebasetoken: "" }]);

  phone.change({ pushToken: "late" });
  await act(() => store.dispatch(setAuthToken({ token: "first", userId: 1 })));
  await advanceTime(100);
  expect(requests.at(-1)).toMatchObject({ authorization: "Bearer first", firebasetoken: "late" });
  expect(renderedNames.at(-1)).toBe("Bearer first");

  requests.length = 0;
  renderedNames.length = 0;
  await act(() => {
    store.dispatch(logout());
    store.dispatch(setAuthToken({ token: "second", userId: 2 }));
  });
  await advanceTime(100);
  expect(renderedNames).not.toContain("Bearer first");
  expect(renderedNames.at(-1)).toBe("Bearer second");
  // The phone then gets a new push token, because the old one still receives the previous user's messages.
  expect(requests).toMatchObject([
    { authorization: "Bearer second", credentials: "omit", firebasetoken: "late" },
    { authorization: "Bearer second", firebasetoken: "late renewed" },
  ]);

  const openSockets = MockWebSocket.all.filter(({ readyState }) => readyState === MockWebSocket.OPEN);
  expect(openSockets).toHaveLength(1);
  expect(openSockets[0]?.url).toBe("ws://sandbox.test/graphql");
  expect(openSockets[0]?.messages[0]).toEqual({ type: "connection_init", payload: { authToken: "second" } });
  expect(openSockets[0]?.messages.filter(({ type }) => type === "start")).toHaveLength(9);
});

test("after a failure, requests the push token again when the user returns to the app", async () => {
  jest.useFakeTimers();
  phone.setCallError("pushMessaging.getToken", "The push service is unavailable");
  const offlineStore = configureStore({ reducer });
  const getToken = () => offlineStore.getState().apolloClient.firebaseToken;
  const addEventListener = jest.spyOn(AppState, "addEventListener");
  await render(
    <Provider store={offlineStore}>
      <AppApolloProvider />
    </Provider>,
  );
  await advanceTime(0);
  expect(getToken()).toBe("");
  phone.setCallError("pushMessaging.getToken", null);
  for (const state of ["background", "active"] as const) {
    for (const [, onChange] of addEventListener.mock.calls) onChange(state);
  }
  await advanceTime(0);
  expect(getToken()).toBe(phone.state.pushToken);
});
