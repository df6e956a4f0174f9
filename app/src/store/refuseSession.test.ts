import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { REFERRED_INSTRUCTOR_KEY } from "@quorvale/native-components/src/constants";
import { graphql } from "@quorvale/native-components/src/graphql";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { restClient } from "../legacyApi/restClient";
import { store } from ".";
import { setFirebaseToken } from "./apolloClient";

const { logout } = reduxStore.logout.actions;
const { setAuthToken } = reduxStore.user.actions;

const flagsQuery = graphql(`
  query Test_flags {
    accessFlags(input: {}) { id token }
  }
`);

const askGraphql = () => store.getState().apolloClient.client?.query({ query: flagsQuery });
const askOlderApi = () => restClient.getActivities();

const getAlerts = () => openDialogs.map(({ label }) => label);

beforeEach(async () => {
  globalThis.fetch = async () => new Response("This token is not valid", { status: 401 });
  openDialogs.length = 0;
  store.dispatch(setFirebaseToken(""));
  store.dispatch(logout());
  store.dispatch(reduxStore.network.actions.setBaseUrl("https://chosen.test"));
});

test.each([
  ["GraphQL", askGraphql],
  ["the older API", askOlderApi],
])("a token refused by %s ends the session, but not the choice of the server", async (_, ask) => {
  store.dispatch(setAuthToken({ token: "old", userId: 1 }));
  await AsyncStorage.setItem(REFERRED_INSTRUCTOR_KEY, "ada");
  phone.calls.length = 0;
  await Promise.allSettled([ask(), ask()]);
  expect(phone.calls.map(({ name, service }) => `${service}.${name}`)).toEqual([
    "linkService.logout",
    "analytics.reset",
    "alerts.show",
  ]);
  expect(store.getState()).toMatchObject({
    network: { baseUrl: "https://chosen.test", isChosen: true },
    user: reduxStore.user.reducer(undefined, logout()),
  });
  expect(getAlerts()).toEqual(["You have been signed out"]);
  expect(await AsyncStorage.getItem(REFERRED_INSTRUCTOR_KEY)).toBeNull();
});

test("a refusal says nothing to a guest, nor about the next session", async () => {
  await Promise.allSettled([askGraphql(), askOlderApi()]);
  store.dispatch(setAuthToken({ token: "first", userId: 1 }));
  const late = Promise.allSettled([askGraphql(), askOlderApi()]);
  store.dispatch(setAuthToken({ token: "second", userId: 2 }));
  await late;
  expect(store.getState().user.authToken).toBe("second");
  expect(getAlerts()).toEqual([]);
});
