/*
 * Tests the rules of the check-in without rendering it: sending, the access check and the choice
 * of class. The sending tests use a fake server that can lose a response, and they change its
 * visits between two tries to simulate what the server really recorded. The central question is
 * when the app may treat a lost check-in as done, when it must ask the member, and when it can
 * simply send again.
 */
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { waitFor } from "@testing-library/react-native";
import { OutcomeUnknownError } from "../../graphql";
import type { Visit } from "./Checkin.fragments";
import { MEMBER_ALONE, type Party } from "./Checkin.types";
import { getCheckinAccess } from "./checkAccount/CheckAccount.utils";
import { getAvailableChoice } from "./selectClass/SelectClass.utils";
import { type CheckinResult, sendCheckin } from "./sendCheckin";

const GYM_ID = 7;

/**
 * In seconds, like `enteredTime`.
 */
const NOW = Math.floor(Date.now() / 1000);

const createVisit = (id: number, gymId = GYM_ID, enteredTime = NOW): Visit => ({
  class: null,
  enteredTime,
  gym: { id: gymId, name: "Harbour Yoga" },
  id,
  user: null,
});

const ada = { firstname: "Ada", id: 3, lastname: "Marsh", photo: null };
const networkError = new Error("Network request failed");
/**
 * A rejection is a definite answer from the server, unlike `networkError`, after which the outcome
 * is unknown.
 */
const rejection = new Error("GraphQL error: No remaining visits for this location");

const adaAlone: Party = { dependents: [ada], onlyDependents: true };
const group: Party = { dependents: [ada], onlyDependents: false };

/**
 * Each server gets a new member id, so the tests don't share a member.
 */
let lastUserId = 0;

/**
 * Creates a fake server for a new member. It responds to the check-ins with the `outcomes`, one after
 * another. Each check-in starts with only the phone's storage, as after a restart of the app.
 */
const createServer = (
  outcomes: (Visit | Error)[],
  visits: Visit[] | null = [createVisit(1)],
  cachedVisits: Visit[] | null = null,
) => {
  const userId = ++lastUserId;
  const server = {
    checkIn: (party: Party): Promise<CheckinResult> =>
      sendCheckin(
        { classId: "DROP_IN", gymId: GYM_ID, party },
        {
          cachedVisits,
          // Reads the property at the time of the call, so a test can replace `server.visits`
          // between check-ins.
          fetchVisits: async () => server.visits,
          send: async () => {
            // Counts every attempt, including failed ones. When the outcomes run out, further
            // attempts fail with the network error.
            const outcome = outcomes[server.sentCount++] ?? networkError;
            // Without a connection, the visits can't be fetched either.
            if (outcome === networkError) server.visits = null;
            return outcome instanceof Error ? { error: outcome } : { record: outcome };
          },
          userId,
        },
      ),
    sentCount: 0,
    visits,
  };
  return server;
};

const pressAlertButton = (button: string) => waitFor(() => pressDialogButton(button));

test("a check-in whose response was lost is found on the next try, with its dependents, and isn't sent twice", async () => {
  const server = createServer([networkError]);
  expect(await server.checkIn(group)).toEqual({ error: expect.any(OutcomeUnknownError) });
  // Visit 9 is at another venue, and visit 1 existed before the first try. That leaves visit 2 as
  // the one whose response was lost.
  server.visits = [createVisit(9, 8), createVisit(1), createVisit(2)];
  expect(await server.checkIn(group)).toEqual({ dependents: [ada], visit: createVisit(2) });
  expect(server.sentCount).toBe(1);
});

// The columns are the name, the people of the first and the second check-in, and the visits before
// and after the first one. `null` means that the visits couldn't be fetched.
test.each<[string, Party, Party, Visit[] | null, Visit[]]>([
  ["the first one was for other people", MEMBER_ALONE, group, [], [createVisit(2)]],
  ["the server may still be processing it", MEMBER_ALONE, MEMBER_ALONE, [], []],
  ["the earlier visits were unknown", MEMBER_ALONE, MEMBER_ALONE, null, [createVisit(1)]],
  ["it was only for dependents", adaAlone, adaAlone, [], []],
])("asks the member before another check-in follows an unconfirmed one: %s", async (_, ...steps) => {
  const [first, second, visitsBefore, visitsAfter] = steps;
  const server = createServer([networkError, createVisit(3)], visitsBefore);
  await server.checkIn(first);
  // The connection is back. The lost response had set the visits to `null`.
  server.visits = visitsAfter;
  // Not awaited yet, because the check-in waits for the answer to the dialog. Awaiting it here
  // would block the test before the button is pressed.
  const canceled = server.checkIn(second);
  await pressAlertButton("Not Now");
  // Declining gives `null` rather than an error, and the count of 1 shows that nothing more was
  // sent.
  expect([await canceled, server.sentCount]).toEqual([null, 1]);
  const repeated = server.checkIn(second);
  await pressAlertButton("Check In Again");
  expect(await repeated).toEqual({ dependents: second.dependents, visit: createVisit(3) });
});

test("an earlier visit of the member isn't mistaken for an unconfirmed group check-in", async () => {
  const visits = [createVisit(1)];
  const server = createServer([networkError, networkError], visits, visits);
  await server.checkIn(MEMBER_ALONE);
  // Visit 2 is the result of the first check-in, which was for the member alone. It doesn't cover
  // the group, so the app asks.
  server.visits = [createVisit(1), createVisit(2)];
  const second = server.checkIn(group);
  await pressAlertButton("Check In Again");
  expect(await second).toEqual({ error: expect.any(OutcomeUnknownError) });
  // The visits are the same as before the group check-in was sent, so visit 2 can't confirm it.
  // The app has to ask again instead of reporting success.
  server.visits = [createVisit(1), createVisit(2)];
  const third = server.checkIn(group);
  await pressAlertButton("Not Now");
  expect(await third).toBeNull();
});

test("doesn't ask the member after a rejection, or if the visit still doesn't exist much later", async () => {
  // The visits can't be fetched before the check-in. So the app doesn't know that the member was already
  // there yesterday.
  const server = createServer([rejection, networkError, createVisit(3)], null);
  expect(await server.checkIn(MEMBER_ALONE)).toEqual({ error: rejection });
  await server.checkIn(MEMBER_ALONE);
  // Visit 1 is new to the app, but its time is a day before the unconfirmed check-in, so it can't
  // be its result.
  server.visits = [createVisit(1, GYM_ID, NOW - 24 * 3600)];
  // Moves the clock 50 minutes ahead. The inner `Date.now()` still returns the real time, because
  // the spy calls the original until the mock value is set.
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + 50 * 60_000);
  expect(await server.checkIn(MEMBER_ALONE)).toEqual({ dependents: [], visit: createVisit(3) });
  // No dialog was opened by any of the three check-ins.
  expect(openDialogs).toEqual([]);
});

test("a class that is no longer on the list isn't selected any more", () => {
  const classes = [{ id: 5 }];
  // Class 5 is on the list and stays selected, class 6 isn't and becomes `null`. `DROP_IN` doesn't
  // depend on the list.
  expect([5, 6, "DROP_IN" as const].map((choice) => getAvailableChoice(choice, classes))).toEqual([
    5,
    null,
    "DROP_IN",
  ]);
});

const gym = { allowFreeCheckins: false, id: GYM_ID };
/**
 * The pass was redeemed at time 0, which a check for truthiness would mistake for an unredeemed
 * one.
 */
const user = { id: 1, receivedBuddyPasses: [{ id: 1, redeemedTime: 0 }], subscription: null };
/**
 * On its own, this data denies access. Each case below changes just what it is about.
 */
const accessData = { gym, hasFailed: false, isLoading: false, selectedGymId: GYM_ID, user };

test.each<[string, Partial<Parameters<typeof getCheckinAccess>[0]>, ReturnType<typeof getCheckinAccess>]>([
  ["a redeemed buddy pass gives no access", {}, "DENIED"],
  ["stale data doesn't deny access", { isLoading: true }, "UNDECIDED"],
  ["a failed query doesn't deny access", { hasFailed: true }, "FAILED"],
  [
    "stale data can give access",
    { isLoading: true, user: { ...user, subscription: { hasVenueAccess: true, id: 1 } } },
    "ALLOWED",
  ],
  [
    "an unredeemed buddy pass gives access",
    { user: { ...user, receivedBuddyPasses: [{ id: 2, redeemedTime: null }] } },
    "ALLOWED",
  ],
  ["a venue with free check-ins gives access", { gym: { ...gym, allowFreeCheckins: true } }, "ALLOWED"],
  [
    "the previously selected venue doesn't give access",
    { gym: { allowFreeCheckins: true, id: 8 }, isLoading: true },
    "UNDECIDED",
  ],
])("%s", (_, changes, access) => {
  // The changes replace whole top-level properties, which is why the cases spread `user` or `gym`
  // themselves to keep the other fields.
  expect(getCheckinAccess({ ...accessData, ...changes })).toBe(access);
});
