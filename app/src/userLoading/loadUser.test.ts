/*
 * Runs `loadUser` on the app's store with a fake `fetch`, so that requests, error handling and
 * reducers work together and only `alert` is a mock. A test defines the answers to the REST and
 * GraphQL requests, dispatches the thunk and reads the user state. Because the thunk stores its
 * failures instead of rejecting, the outcome shows in `error`, in the stored user and in the
 * number of alerts.
 */
import { alert } from "@quorvale/device";
import { apolloCache } from "@quorvale/native-components/src/graphql";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { store } from "../store";
import { setFirebaseToken } from "../store/apolloClient";
import { loadUser, userQuery } from ".";

jest.mock("@quorvale/device", () => ({ ...jest.requireActual("@quorvale/device"), alert: jest.fn() }));

const { setAuthToken } = reduxStore.user.actions;

const profile = { id: 7, firstname: "Ada", durez: { id: 3 }, stripePlanId: "PRO_DYNAMIC" };
/**
 * Has a value for each top-level field of `userQuery`, so it can serve both as a response and as a
 * complete cache entry.
 */
const graphqlUser = {
  __typename: "User",
  id: 7,
  hasBillingAccount: false,
  hasTrialedPreviously: true,
  instructor: null,
  isPrivate: false,
  parent: null,
  subscription: null,
};

type MockResponse = { status?: number; body: unknown } | "none";

/** Defines the server's responses to the two requests that load a user. */
const mockResponses = (rest: MockResponse, graphql: MockResponse = "none", beforeResponse?: () => void) => {
  globalThis.fetch = async (url) => {
    // Both requests go through the same `fetch`, so the end of the URL decides which answer
    // applies.
    const response = String(url).endsWith("/graphql") ? graphql : rest;
    // Runs once the request is under way but before its answer arrives. This is the moment at
    // which a session change makes the answer outdated.
    beforeResponse?.();
    // `fetch` rejects with a `TypeError` if there is no connection, whereas an error status such
    // as 500 still resolves to a response.
    if (response === "none") throw new TypeError("fetch failed");
    return Response.json(response.body, { status: response.status });
  };
};

beforeEach(() => {
  // The mock's calls add up across tests, so without this the expected counts of 0 and 1 would
  // depend on the order of the tests.
  jest.mocked(alert).mockClear();
  store.dispatch(reduxStore.logout.actions.logout());
  store.dispatch(setFirebaseToken(""));
  store.dispatch(setAuthToken({ token: "first" }));
});

test("stores the profile with its plan and referral code", async () => {
  mockResponses({ body: profile }, { body: { data: { user: graphqlUser } } });
  await store.dispatch(loadUser());
  expect(store.getState().user).toMatchObject({
    authorizedUserId: 7,
    error: null,
    fetching: false,
    user: {
      currentPlan: { visits: 3, buddyPasses: 2 },
      durez: { id: 3, refcode: expect.stringMatching(/^[a-z]{5,}$/) },
      firstname: "Ada",
      hasTrialedPreviously: true,
    },
  });
});

test.each<[string, MockResponse, MockResponse, { isKept: boolean }]>([
  ["keeps the stored user and shows an alert without a network", "none", "none", { isKept: true }],
  [
    "keeps the stored user and shows an alert if the connection is lost between the requests",
    { body: profile },
    "none",
    { isKept: true },
  ],
  ["removes the stored user if the server fails", { status: 500, body: "No" }, "none", { isKept: false }],
  [
    "removes the stored user if the server doesn't find them",
    { body: profile },
    { body: { data: { user: null } } },
    { isKept: false },
  ],
])("%s", async (_, rest, graphql, { isKept }) => {
  store.dispatch(reduxStore.user.actions.fetchUserSuccess({ id: 7 }));
  const variables = { input: { id: 7 } };
  // The cache already holds user 7, so a query that read from it would succeed. The cases with a
  // lost connection or a missing user therefore also prove that the answer comes from the network.
  apolloCache.writeQuery({ data: { user: graphqlUser }, query: userQuery, variables });
  mockResponses(rest, graphql);
  await store.dispatch(loadUser());
  // The comparison is exact: a completed load would have added more fields, such as `currentPlan`,
  // to `{ id: 7 }`.
  expect(store.getState().user.user).toEqual(isKept ? { id: 7 } : null);
  expect(alert).toHaveBeenCalledTimes(isKept ? 1 : 0);
});

const userChange = setAuthToken({ token: "second", userId: 9 });
const serverChange = reduxStore.network.actions.setBaseUrl("https://other.test");

test.each<[string, MockResponse, typeof userChange | typeof serverChange]>([
  ["the profile of the previous user", { body: profile }, userChange],
  ["a profile from the previous server", { body: profile }, serverChange],
  ["a rejection of the previous user's token", { status: 401, body: "Unauthorized" }, userChange],
  ["a lost connection of the previous session", "none", userChange],
])("ignores %s", async (_, rest, change) => {
  // The GraphQL answer is valid in each case, so a missing session check would let the outdated
  // profile reach the store.
  mockResponses(rest, { body: { data: { user: graphqlUser } } }, () => store.dispatch(change));
  await store.dispatch(loadUser());
  expect(store.getState().user).toMatchObject({ error: null, user: null });
  expect(alert).not.toHaveBeenCalled();
});
