/*
 * Tests the purchase logic without rendering the page. Fake callbacks add events such as "cancel"
 * and "buy" to a list, and the labels of the opened dialogs are appended, so one array shows both
 * what ran and what the member was told. The tables cover the checks before a purchase, the
 * handling of purchase errors, and how `sendAndVerify` settles a request that failed.
 */
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { GRAPHQL_ERROR_PREFIX, OutcomeUnknownError } from "../../graphql";
import { flushPromises } from "../../testing";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import type { Member } from "./Subscription.operations";
import { generateHandlePurchaseError, generatePurchase, generateVerifyOffer } from "./Subscription.utils";

/**
 * The prefix marks an answer from the server, so the request is known to have been refused.
 * `networkError` lacks it, which leaves open whether the request arrived.
 */
const createRejection = (text: string) => new Error(`${GRAPHQL_ERROR_PREFIX}: ${text}`);
const networkError = new Error("Network request failed");

const member = { hasBillingAccount: true, hasTrialedPreviously: true, id: 1 };
/**
 * The tests use "incomplete" for a plan whose first payment failed. It must not count as the
 * current plan, or the member couldn't buy it again.
 */
const withPlan = (
  plan: "CORPORATE" | "LEGACY" | "VIRTUAL" | "VIRTUAL_PLUS_VENUE",
  status: "active" | "incomplete" = "active",
) => ({ ...member, subscription: { id: 1, plan, status } });
const newcomer = { ...member, subscription: null };

beforeEach(() => {
  // Empties the array in place. An import can't be reassigned, and dialogs left over from one test
  // would show up in the next.
  openDialogs.length = 0;
});

const VIRTUAL_HIDDEN = ["HIDE_VIRTUAL_PLAN"];
const NOT_SOLD = expect.stringContaining("no longer supported");
/**
 * Repeats a text that Subscription.utils doesn't export, so both have to be changed together.
 */
const UNCHANGEABLE = "Sorry, you cannot change your plan";

/**
 * A row sets just what differs from the normal case. The defaults are in the test's body: no
 * flags, no errors, no trial, and a page that has said that the current plan will end.
 */
type Options = {
  accessFlags?: string[];
  cancelError?: Error;
  error?: Error;
  isPlanEndShown?: boolean;
  isTrialOffered?: boolean;
  unconfirmedCancellation?: "DONE" | "UNKNOWN";
  unconfirmedPayment?: { time: number };
};

/**
 * For tests that aren't about an earlier cancellation: undefined means that none is unconfirmed,
 * so the purchase goes on.
 */
const defaultPurchaseOptions = { findUnconfirmedCancellation: async () => undefined, tryAgain: () => {} };

// The last element lists the expected events, followed by the dialog labels. A row without "buy"
// shows that the purchase was stopped. Members with a corporate plan are stopped in two places:
// the venue plan counts as the one they have, so nothing is cancelled, while for the virtual plan
// the cancellation is sent and rejected, which gives "cancel" and then the dialog.
test.each<[string, Member, string, Options, unknown[]]>([
  ["buys a first plan", newcomer, "VIRTUAL", {}, ["buy"]],
  [
    "cancels the current plan before it buys another one",
    withPlan("VIRTUAL"),
    "VIRTUAL_PLUS_VENUE",
    {},
    ["cancel", "buy"],
  ],
  [
    "doesn't change plans before the page has said that the current one will end",
    withPlan("VIRTUAL"),
    "VIRTUAL_PLUS_VENUE",
    { isPlanEndShown: false },
    ["Buying this plan will end your current one right away."],
  ],
  [
    "buys a plan again after its first payment failed",
    withPlan("VIRTUAL", "incomplete"),
    "VIRTUAL",
    {},
    ["buy"],
  ],
  ["doesn't buy the current plan again", withPlan("VIRTUAL"), "VIRTUAL", {}, ["You already have this plan"]],
  [
    "doesn't sell the venue plan to members with a corporate plan",
    withPlan("CORPORATE"),
    "VIRTUAL_PLUS_VENUE",
    {},
    ["You already have this plan"],
  ],
  ["doesn't let the manager of a group plan change it", withPlan("LEGACY"), "VIRTUAL", {}, [UNCHANGEABLE]],
  ["doesn't buy a plan that is no longer sold", newcomer, "PRO", {}, [NOT_SOLD]],
  ["doesn't buy a plan that doesn't exist", newcomer, "toString", {}, [NOT_SOLD]],
  [
    "doesn't buy a plan that an access flag hides",
    newcomer,
    "VIRTUAL",
    { accessFlags: VIRTUAL_HIDDEN },
    [NOT_SOLD],
  ],
  [
    "doesn't start a second free trial",
    newcomer,
    "VIRTUAL",
    { isTrialOffered: true },
    [expect.stringContaining("trial")],
  ],
  [
    "buys nothing without a connection",
    newcomer,
    "VIRTUAL",
    { error: networkError },
    ["Something went wrong"],
  ],
  [
    "without a connection, still says that an earlier payment is unconfirmed",
    newcomer,
    "VIRTUAL",
    { error: networkError, unconfirmedPayment: { time: 0 } },
    ["We didn’t get a response"],
  ],
  [
    "doesn't change plans while an earlier cancellation is unconfirmed",
    withPlan("VIRTUAL"),
    "VIRTUAL_PLUS_VENUE",
    { unconfirmedCancellation: "UNKNOWN" },
    ["Your previous plan may have ended"],
  ],
  [
    "buys another plan if the current one has already ended",
    withPlan("VIRTUAL"),
    "VIRTUAL_PLUS_VENUE",
    { cancelError: createRejection("User is not a subscriber") },
    ["cancel", "buy"],
  ],
  [
    "doesn't replace a corporate plan",
    withPlan("CORPORATE"),
    "VIRTUAL",
    { cancelError: createRejection("User cannot cancel a corporate plan") },
    ["cancel", UNCHANGEABLE],
  ],
])("%s", async (_, user, planName, options, expected) => {
  const {
    accessFlags = [],
    cancelError,
    error,
    isPlanEndShown = true,
    isTrialOffered = false,
    unconfirmedCancellation,
    unconfirmedPayment,
  } = options;
  const events: string[] = [];
  await generatePurchase({
    cancelSubscription: async () => {
      // Recorded before the result is returned, so "cancel" means that the request was made, not
      // that it worked.
      events.push("cancel");
      return { error: cancelError };
    },
    verifyOffer: generateVerifyOffer({
      // Returns the member even along with an error. Without the error, the rows about a lost
      // connection would end in "buy", so they show that the error alone stops the purchase.
      fetchOffer: async () => ({ accessFlags, error, user }),
      isPlanEndShown,
      isTrialOffered,
      unconfirmedPayment: { read: async () => unconfirmedPayment },
      planName,
    }),
    findUnconfirmedCancellation: async () => unconfirmedCancellation,
    purchase: async () => events.push("buy"),
    tryAgain: () => {},
  })();
  // Events come first in this array even if a dialog opened earlier, so it doesn't show the order
  // between the two kinds.
  expect([...events, ...openDialogs.map(({ label }) => label)]).toEqual(expected);
});

/**
 * `getPlanRejectionText` has no text for this rejection, so the handler treats it as a declined
 * card.
 */
const declined = createRejection("Your card was declined");

// The optional last element is `hasCard`. It is true by default, and the final row sets it to
// false: the same network error then gives a normal error, because nothing can have been charged.
test.each<[string, Error, boolean, unknown[], boolean?]>([
  ["opens the payment sheet after a declined card", declined, false, ["sheet"]],
  [
    "asks for a different card if one is declined in the payment sheet",
    declined,
    true,
    [expect.stringContaining("different card")],
  ],
  [
    "says that the member already has a subscription",
    createRejection("User already has active subscription"),
    false,
    [expect.stringMatching(/active/)],
  ],
  [
    "says that the outcome is unknown if the response was lost",
    networkError,
    false,
    ["We didn’t get a response"],
  ],
  [
    "shows a normal error if there was no card that could be charged",
    networkError,
    false,
    ["Something went wrong"],
    false,
  ],
])("%s", (_, error, isSheetOpen, expected, hasCard = true) => {
  const events: string[] = [];
  const openSheet = () => events.push("sheet");
  generateHandlePurchaseError({ hasCard, isPlanChange: false, isSheetOpen, openSheet })(error);
  expect([...events, ...openDialogs.map(({ label }) => label)]).toEqual(expected);
});

// The three errors take different branches of the handler, and each message has to mention the
// ended plan. The cancellation succeeds here, so `purchase` is called with `isPlanChange` set to
// true.
test.each([
  ["a declined card", declined],
  ["a lost response", networkError],
  ["a rejected plan", createRejection("Invalid plan selected")],
])("says that the previous plan has ended if the new one couldn't be bought: %s", async (_, error) => {
  const openSheet = jest.fn();
  await generatePurchase({
    ...defaultPurchaseOptions,
    cancelSubscription: async () => ({}),
    verifyOffer: async () => ({ accessFlags: [], user: withPlan("VIRTUAL") }),
    purchase: async (isPlanChange) =>
      generateHandlePurchaseError({ hasCard: true, isPlanChange, isSheetOpen: false, openSheet })(error),
  })();
  const [dialog] = openDialogs;
  // Searches the whole content as text, so the test doesn't depend on where in the dialog the
  // sentence stands.
  expect(JSON.stringify(dialog?.content)).toContain("Your previous plan has ended.");
  pressDialogButton("OK");
  await flushPromises();
  // "OK" opens the payment sheet only after a declined card, when another card can help.
  expect(openSheet).toHaveBeenCalledTimes(error === declined ? 1 : 0);
});

test("doesn't buy the new plan while the cancellation of the previous one is unconfirmed", async () => {
  const purchase = jest.fn();
  await generatePurchase({
    ...defaultPurchaseOptions,
    // This isn't a rejection, so the plan may or may not have been cancelled.
    cancelSubscription: async () => ({ error: networkError }),
    verifyOffer: async () => ({ accessFlags: [], user: withPlan("VIRTUAL") }),
    purchase,
  })();
  expect(openDialogs).toMatchObject([{ label: "Your previous plan may have ended" }]);
  expect(purchase).not.toHaveBeenCalled();
});

/**
 * These four are the possible results of the check after a failed request: the change was made, it
 * wasn't made, the query returned an error, or it was aborted.
 */
const refetchDone = async () => ({ data: { user: { isDone: true } } });
const refetchNotDone = async () => ({ data: { user: { isDone: false } } });
/**
 * Combines data that says "done" with an error. A check that looked at the data alone would count
 * the change as made.
 */
const refetchFailed = async () => ({ ...(await refetchDone()), error: networkError });
/**
 * Rejects instead of resolving with an `error`, so `sendAndVerify` has to handle a thrown error as
 * well.
 */
const refetchAborted = () => Promise.reject(new DOMException("The operation was aborted.", "AbortError"));

const alreadyCancelled = createRejection("User is not a subscriber");

// If the check shows the change, it succeeded, whatever the first error was. If the check itself
// fails, a network error becomes an `OutcomeUnknownError`, while a rejection is returned as it is,
// because the server's answer is known.
test.each([
  ["succeeds if only its response was lost", networkError, refetchDone, {}],
  ["fails if it didn't reach the server", networkError, refetchNotDone, { error: networkError }],
  [
    "has an unknown outcome if the check fails, too",
    networkError,
    refetchFailed,
    { error: new OutcomeUnknownError() },
  ],
  [
    "has an unknown outcome if the screen closes during the check",
    networkError,
    refetchAborted,
    { error: new OutcomeUnknownError() },
  ],
  ["succeeds if it is rejected because an earlier attempt has made it", alreadyCancelled, refetchDone, {}],
  ["fails if it is rejected", alreadyCancelled, refetchNotDone, { error: alreadyCancelled }],
  [
    "fails if it is rejected and can't be checked",
    alreadyCancelled,
    refetchFailed,
    { error: alreadyCancelled },
  ],
])("a change %s", async (_, error, refetch, outcome) => {
  const isApplied = (member: { isDone: boolean }) => member.isDone;
  // `toEqual` ignores undefined properties, so `{}` matches an outcome without an error.
  expect(await sendAndVerify({ isApplied, refetch, send: async () => ({ error }) })).toEqual(outcome);
});

test("a change that is sent without a connection counts as failed", async () => {
  // Kept so that the network can be restored at the end, because `phone` is shared with other
  // tests.
  const { network } = phone.state;
  phone.change({ network: { isConnected: false, isInternetReachable: false, type: "none" } });
  const send = async () => ({ error: networkError });
  // With a connection, a failed check would give an `OutcomeUnknownError`. Offline, the first
  // error is returned instead, although `isApplied` would say yes.
  expect(await sendAndVerify({ isApplied: () => true, refetch: refetchFailed, send })).toEqual({
    error: networkError,
  });
  phone.change({ network });
});
