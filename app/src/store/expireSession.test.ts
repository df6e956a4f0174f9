import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { REFERRED_INSTRUCTOR_KEY } from "@quorvale/native-components/src/constants";
import { graphql } from "@quorvale/native-components/src/graphql";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { restClient } from "../restClient";
import { store } from ".";
import { setFirebaseToken } from "./apolloClient";

const { logout } = reduxStore.logout.actions;
const { changeTheme, setAuthToken, setCalendarId, switchToInstructorMode } = reduxStore.user.actions;

const flagsQuery = graphql(`
  query Test_flags {
    accessFlags(input: {}) { id token }
  }
`);

const queryGraphql = () => store.getState().apolloClient.client?.query({ query: flagsQuery });
const callLegacyApi = () => restClient.getActivities();

const getAlertTitles = () => openDialogs.map(({ label }) => label);

beforeEach(async () => {
  globalThis.fetch = async () => new Response("This token is not valid", { status: 401 });
  openDialogs.length = 0;
  store.dispatch(setFirebaseToken(""));
  store.dispatch(logout());
  store.dispatch(reduxStore.network.actions.setBaseUrl("https://chosen.test"));
});

test.each([
  ["the GraphQL API", queryGraphql],
  ["the legacy API", callLegacyApi],
])("a token that %s rejects ends the session, but the chosen server stays", async (_, sendRequest) => {
  store.dispatch(setAuthToken({ token: "old", userId: 1 }));
  await AsyncStorage.setItem(REFERRED_INSTRUCTOR_KEY, "ada");
  phone.calls.length = 0;
  await Promise.allSettled([sendRequest(), sendRequest()]);
  expect(phone.calls.map(({ name, service }) => `${service}.${name}`)).toEqual([
    "linkService.logout",
    "analytics.reset",
    "pushMessaging.renewToken",
    "alerts.show",
  ]);
  expect(store.getState()).toMatchObject({
    explore: { hasSeenUpgradeModal: true },
    network: { baseUrl: "https://chosen.test", isChosen: true },
    user: { ...reduxStore.user.reducer(undefined, logout()), keptChoices: expect.anything() },
  });
  expect(getAlertTitles()).toEqual(["You have been signed out"]);
  expect(await AsyncStorage.getItem(REFERRED_INSTRUCTOR_KEY)).toBeNull();
});

const userChoices = { appMode: "INSTRUCTOR", calendarId: "work", theme: "DARK" };
const defaultChoices = { appMode: null, calendarId: null, theme: "SYSTEM" };

test.each([
  ["the same user gets their settings back", [1], userChoices],
  ["another user gets the default settings", [2], defaultChoices],
  ["the first user gets the default settings if another one has signed in before", [2, 1], defaultChoices],
  ["a user whose id isn't known yet gets the default settings", [null], defaultChoices],
])("after an expired session, %s", async (_, userIds, expected) => {
  store.dispatch(setAuthToken({ token: "old", userId: userIds[0] === null ? null : 1 }));
  store.dispatch(switchToInstructorMode());
  store.dispatch(setCalendarId("work"));
  store.dispatch(changeTheme("DARK"));
  await Promise.allSettled([queryGraphql()]);
  expect(store.getState().user).toMatchObject({ ...defaultChoices, authToken: null });
  for (const userId of userIds) store.dispatch(setAuthToken({ token: `new ${userId}`, userId }));
  expect(store.getState().user).toMatchObject(expected);
});

test("a rejected token shows no alert to a guest, and doesn't end a newer session", async () => {
  await Promise.allSettled([queryGraphql(), callLegacyApi()]);
  store.dispatch(setAuthToken({ token: "first", userId: 1 }));
  const lateRequests = Promise.allSettled([queryGraphql(), callLegacyApi()]);
  store.dispatch(setAuthToken({ token: "second", userId: 2 }));
  await lateRequests;
  expect(store.getState().user.authToken).toBe("second");
  expect(getAlertTitles()).toEqual([]);
});
