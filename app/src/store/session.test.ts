import { phone } from "@quorvale/device/src/simulator/phone";
import { apolloCache, graphql } from "@quorvale/native-components/src/graphql";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { configureStore } from "@reduxjs/toolkit";
import { onUserDataReset, store } from ".";
import { setFirebaseToken } from "./apolloClient";
import { reducer } from "./reducer";
import { sessionMiddleware } from "./session";

const { logout } = reduxStore.logout.actions;
const { setBaseUrl } = reduxStore.network.actions;
const { fetchUserSuccess, setAuthToken } = reduxStore.user.actions;

const friendQuery = graphql(`
  query Test_friend {
    user(input: { id: 5 }) { id __typename firstname }
  }
`);
const renameMutation = graphql(`
  mutation Test_rename {
    updateUserName(input: { firstname: "Ada", lastname: "May" }) { id __typename firstname }
  }
`);

const friend = { __typename: "User" as const, id: 5, firstname: "Ada" };

/** The requests that the server has received. Each of them waits until the test calls `respond`. */
const requests: { url: string; headers: Record<string, string>; respond: (data: object) => void }[] = [];
globalThis.fetch = (url, { headers = {}, signal } = {}) =>
  new Promise((resolve, reject) => {
    signal?.addEventListener("abort", () => reject(signal.reason));
    requests.push({
      url: String(url),
      headers: headers as Record<string, string>,
      respond: (data) =>
        resolve(new Response(JSON.stringify({ data }), { headers: { "content-type": "application/json" } })),
    });
  });

const getClient = () => {
  const { client } = store.getState().apolloClient;
  if (!client) throw new Error("There is no client");
  return client;
};

const onReset = jest.fn();
onUserDataReset(onReset);

beforeEach(() => {
  // Without a network, the phone can't get a new push token.
  phone.setCallError("pushMessaging.renewToken", "There is no network");
  store.dispatch(setFirebaseToken("phone"));
  store.dispatch(logout());
  requests.length = 0;
  onReset.mockClear();
});

test.each([
  ["a sign-out", logout()],
  ["a sign-in as another user", setAuthToken({ token: "second", userId: 2 })],
  ["loading another user", fetchUserSuccess({ id: 2 })],
  ["a change of the server", setBaseUrl("https://other.test")],
])("%s removes all data of the previous user", async (_, change) => {
  store.dispatch(setAuthToken({ token: "first", userId: 1 }));
  const client = getClient();
  apolloCache.writeQuery({ query: friendQuery, data: { user: friend } });
  const operations = [
    client.query({ query: friendQuery, fetchPolicy: "network-only" }),
    client.mutate({ mutation: renameMutation }),
  ];
  const outcomes = Promise.allSettled(operations);
  await jest.requireActual("node:timers/promises").setImmediate();
  expect(requests).toHaveLength(2);

  store.dispatch(change);
  requests[0]?.respond({ user: friend });
  requests[1]?.respond({ updateUserName: friend });
  await outcomes;

  expect(apolloCache.extract()).toEqual({});
  expect(onReset).toHaveBeenCalledTimes(1);
  expect(getClient()).not.toBe(client);
});

test("a guest who signs in keeps the loaded data, and new requests use their token", async () => {
  apolloCache.writeQuery({ query: friendQuery, data: { user: friend } });
  store.dispatch(setAuthToken({ token: "first" }));
  store.dispatch(fetchUserSuccess({ id: 1 }));
  getClient().query({ query: friendQuery, fetchPolicy: "network-only" });
  await jest.requireActual("node:timers/promises").setImmediate();

  expect(apolloCache.readQuery({ query: friendQuery })).toEqual({ user: friend });
  expect(onReset).not.toHaveBeenCalled();
  expect(requests[0]).toMatchObject({
    url: "http://sandbox.test/graphql",
    headers: { authorization: "Bearer first", firebasetoken: "phone", deviceplatform: "android" },
  });
  requests[0]?.respond({ user: friend });
});

test("staff who act as a member keep their mode, but not the selected calendar", () => {
  const { setCalendarId, switchToInstructorMode } = reduxStore.user.actions;
  store.dispatch(setAuthToken({ token: "staff", userId: 6 }));
  store.dispatch(switchToInstructorMode());
  store.dispatch(setCalendarId("work"));
  store.dispatch(setAuthToken({ token: "newer", userId: 6 }));
  expect(store.getState().user).toMatchObject({ appMode: "INSTRUCTOR", calendarId: "work" });
  store.dispatch(setAuthToken({ token: "member", userId: 2 }));
  expect(store.getState().user).toMatchObject({ appMode: "INSTRUCTOR", calendarId: null });
});

test("a sign-out also logs the user out of Facebook if they had connected it", async () => {
  const countLogOuts = async () => {
    await jest.requireActual("node:timers/promises").setImmediate();
    return phone.calls.filter(({ name, service }) => service === "facebook" && name === "logOut").length;
  };
  expect(await countLogOuts()).toBe(0);
  store.dispatch(reduxStore.facebook.actions.setFacebookToken("token"));
  store.dispatch(logout());
  expect(await countLogOuts()).toBe(1);
});

test("a push token that couldn't be renewed at the sign-out is renewed at the next sign-in, even after a restart", async () => {
  await jest.requireActual("node:timers/promises").setImmediate();
  phone.setCallError("pushMessaging.renewToken", null);
  const laterStore = configureStore({
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }).concat(sessionMiddleware),
    reducer,
  });
  laterStore.dispatch(setAuthToken({ token: "second", userId: 2 }));
  await jest.requireActual("node:timers/promises").setImmediate();
  expect(laterStore.getState().apolloClient.firebaseToken).toMatch(/ renewed$/);
});
