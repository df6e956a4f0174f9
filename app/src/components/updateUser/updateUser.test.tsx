/*
 * Tests how many alerts and requests follow when a user returns to the app offline. Each case
 * returns, waits, triggers one event and then lets a minute pass. The replaced `fetch` and the
 * test share `server`, which sets the network's state and counts the requests.
 */
import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { act, render } from "@testing-library/react-native";
import { AppState, type AppStateStatus } from "react-native";
import { Provider } from "react-redux";
import { store } from "../../store";
import { AppApolloProvider } from "../appApolloProvider";
import { UpdateUser } from ".";

const { setAuthToken } = reduxStore.user.actions;

/** Whether the server can be reached, and how many times the app has requested the user's data. */
const server = { isReachable: false, loadCount: 0 };

globalThis.fetch = async (url) => {
  if (String(url).endsWith("/me")) server.loadCount += 1;
  // Even an error response shows that the network works, so it must not lead to the offline alert.
  if (server.isReachable) return Response.json({}, { status: 500 });
  await new Promise((resolve) => setTimeout(resolve, 1000));
  throw new TypeError("Network request failed");
};

const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const emitAppState = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    for (const [type, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (type === "change") listener(state);
    }
  });

const leaveApp = () => emitAppState("background");
const returnToApp = async () => {
  await leaveApp();
  await emitAppState("active");
};
const restoreNetwork = () => {
  server.isReachable = true;
};
const signOut = () => act(() => store.dispatch(reduxStore.logout.actions.logout()));

// The times count from the return. The first request fails after 1000 ms, the retry starts at 6000
// and fails at 7000 with the alert. So 2000 lies before the retry, and 6500 and 6900 during it.
// Returning again or signing out at 2000 starts over, which makes three requests: at 0, 2000 and
// 8000.
test.each<
  [string, milliseconds: number, event: () => unknown, expected: { alertCount: number; loadCount: number }]
>([
  ["stays offline sees one alert", 6900, () => {}, { alertCount: 1, loadCount: 2 }],
  ["is soon online again sees no alert", 2000, restoreNetwork, { alertCount: 0, loadCount: 2 }],
  ["leaves before the retry sees no alert", 2000, leaveApp, { alertCount: 0, loadCount: 1 }],
  ["leaves during the retry sees no alert", 6500, leaveApp, { alertCount: 0, loadCount: 2 }],
  ["leaves and returns again sees one alert", 2000, returnToApp, { alertCount: 1, loadCount: 3 }],
  ["signs out sees one alert", 2000, signOut, { alertCount: 1, loadCount: 3 }],
])("a user who returns offline and %s", async (_, milliseconds, event, { alertCount, loadCount }) => {
  jest.useFakeTimers();
  AppState.currentState = "active";
  store.dispatch(setAuthToken({ token: "token", userId: 1 }));
  // The first load runs online and gets time to finish, so that it leaves no retry behind that
  // would distort the counts.
  restoreNetwork();
  await render(
    <Provider store={store}>
      <AppApolloProvider>
        <UpdateUser />
      </AppApolloProvider>
    </Provider>,
  );
  await advanceTime(5000);
  Object.assign(server, { isReachable: false, loadCount: 0 });
  openDialogs.length = 0;
  await returnToApp();
  await advanceTime(milliseconds);
  // No alert may appear before the event, not even at 6900, just before the retry fails.
  expect(openDialogs).toEqual([]);
  await event();
  // Long enough for a surplus alert or request to show up in the counts.
  await advanceTime(60_000);
  expect(openDialogs).toHaveLength(alertCount);
  expect(server.loadCount).toBe(loadCount);
});
