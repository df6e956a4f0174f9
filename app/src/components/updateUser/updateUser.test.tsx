import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { act, render } from "@testing-library/react-native";
import { AppState, type AppStateStatus } from "react-native";
import { Provider } from "react-redux";
import { store } from "../../store";
import { AppApolloProvider } from "../appApolloProvider";
import { UpdateUser } from ".";

const { setAuthToken } = reduxStore.user.actions;

/** Whether it can be reached, and how often it was asked for the user. */
const server = { isReachable: false, loads: 0 };

globalThis.fetch = async (url) => {
  if (String(url).endsWith("/me")) server.loads += 1;
  if (server.isReachable) return Response.json({}, { status: 500 });
  await new Promise((resolve) => setTimeout(resolve, 1000));
  throw new TypeError("Network request failed");
};

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const emitAppState = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    for (const [type, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (type === "change") listener(state);
    }
  });

const leave = () => emitAppState("background");
const comeBack = async () => {
  await leave();
  await emitAppState("active");
};
const findNetwork = () => {
  server.isReachable = true;
};
const signOut = () => act(() => store.dispatch(reduxStore.logout.actions.logout()));

test.each<[string, milliseconds: number, event: () => unknown, expected: { alerts: number; loads: number }]>([
  ["still has none is told once", 6900, () => {}, { alerts: 1, loads: 2 }],
  ["soon has one isn't told", 2000, findNetwork, { alerts: 0, loads: 2 }],
  ["leaves before the second try isn't told", 2000, leave, { alerts: 0, loads: 1 }],
  ["leaves during the second try isn't told", 6500, leave, { alerts: 0, loads: 2 }],
  ["comes back again is told once", 2000, comeBack, { alerts: 1, loads: 3 }],
  ["signs out is told once", 2000, signOut, { alerts: 1, loads: 3 }],
])("who comes back without a network and %s", async (_, milliseconds, event, { alerts, loads }) => {
  jest.useFakeTimers();
  AppState.currentState = "active";
  store.dispatch(setAuthToken({ token: "token", userId: 1 }));
  findNetwork();
  await render(
    <Provider store={store}>
      <AppApolloProvider>
        <UpdateUser />
      </AppApolloProvider>
    </Provider>,
  );
  await pass(5000);
  Object.assign(server, { isReachable: false, loads: 0 });
  openDialogs.length = 0;
  await comeBack();
  await pass(milliseconds);
  expect(openDialogs).toEqual([]);
  await event();
  await pass(60_000);
  expect(openDialogs).toHaveLength(alerts);
  expect(server.loads).toBe(loads);
});
