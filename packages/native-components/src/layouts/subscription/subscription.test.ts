import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { GRAPHQL_ERROR_PREFIX, OutcomeUnknownError } from "../../graphql";
import { flushPromises } from "../../testing";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import type { Member } from "./Subscription.operations";
import { generateHandlePurchaseError, generatePurchase, generateVerifyOffer } from "./Subscription.utils";

const createRejection = (text: string) => new Error(`${GRAPHQL_ERROR_PREFIX}: ${text}`);
const networkError = new Error("Network request failed");

const member = { hasBillingAccount: true, hasTrialedPreviously: true, id: 1 };
const withPlan = (
  plan: "CORPORATE" | "LEGACY" | "VIRTUAL" | "VIRTUAL_PLUS_VENUE",
  status: "active" | "incomplete" = "active",
) => ({ ...member, subscription: { id: 1, plan, status } });
const newcomer = { ...member, subscription: null };

beforeEach(() => {
  openDialogs.length = 0;
});

const VIRTUAL_HIDDEN = ["HIDE_VIRTUAL_PLAN"];
const NOT_SOLD = expect.stringContaining("no longer supported");
const UNCHANGEABLE = "Sorry, you cannot change your plan";

type Options = {
  accessFlags?: string[];
  cancelError?: Error;
  error?: Error;
  isPlanEndShown?: boolean;
  isTrialOffered?: boolean;
  unconfirmedCancellation?: "DONE" | "UNKNOWN";
  unconfirmedPayment?: { time: number };
};

const defaultPurchaseOptions = { findUnconfirmedCancellation: async () => undefined, tryAgain: () => {} };

test.each<[string, Member, string, Options, unknown[]]>([
  ["a first plan", newcomer, "VIRTUAL", {}, ["buy"]],
  ["another plan", withPlan("VIRTUAL"), "VIRTUAL_PLUS_VENUE", {}, ["cancel", "buy"]],
  [
    "another plan before the page has told what becomes of the first",
    withPlan("VIRTUAL"),
    "VIRTUAL_PLUS_VENUE",
    { isPlanEndShown: false },
    ["Buying this plan ends your current one at once."],
  ],
  ["a plan whose first payment failed", withPlan("VIRTUAL", "incomplete"), "VIRTUAL", {}, ["buy"]],
  ["the plan one has", withPlan("VIRTUAL"), "VIRTUAL", {}, ["You already have this plan"]],
  ["a company's plan", withPlan("CORPORATE"), "VIRTUAL_PLUS_VENUE", {}, ["You already have this plan"]],
  ["another plan as a group's manager", withPlan("LEGACY"), "VIRTUAL", {}, [UNCHANGEABLE]],
  ["a plan of old", newcomer, "PRO", {}, [NOT_SOLD]],
  ["no plan at all", newcomer, "toString", {}, [NOT_SOLD]],
  ["a hidden plan", newcomer, "VIRTUAL", { accessFlags: VIRTUAL_HIDDEN }, [NOT_SOLD]],
  ["a trial that is over", newcomer, "VIRTUAL", { isTrialOffered: true }, [expect.stringContaining("trial")]],
  ["a plan without a connection", newcomer, "VIRTUAL", { error: networkError }, ["Something went wrong"]],
  [
    "a plan again, without a connection since the answer got lost",
    newcomer,
    "VIRTUAL",
    { error: networkError, unconfirmedPayment: { time: 0 } },
    ["No answer came"],
  ],
  [
    "a plan while the cancellation of the old one may still be under way",
    withPlan("VIRTUAL"),
    "VIRTUAL_PLUS_VENUE",
    { unconfirmedCancellation: "UNKNOWN" },
    ["Your previous plan may have ended"],
  ],
  [
    "a plan in place of one that is gone",
    withPlan("VIRTUAL"),
    "VIRTUAL_PLUS_VENUE",
    { cancelError: createRejection("User is not a subscriber") },
    ["cancel", "buy"],
  ],
  [
    "a plan in place of a company's",
    withPlan("CORPORATE"),
    "VIRTUAL",
    { cancelError: createRejection("User cannot cancel a corporate plan") },
    ["cancel", UNCHANGEABLE],
  ],
])("buying %s", async (_, user, planName, options, expected) => {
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
      events.push("cancel");
      return { error: cancelError };
    },
    verifyOffer: generateVerifyOffer({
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
  expect([...events, ...openDialogs.map(({ label }) => label)]).toEqual(expected);
});

const declined = createRejection("Your card was declined");

test.each<[string, Error, boolean, unknown[], boolean?]>([
  ["a refused card", declined, false, ["sheet"]],
  ["another refused card", declined, true, [expect.stringContaining("different card")]],
  [
    "a second plan",
    createRejection("User already has active subscription"),
    false,
    [expect.stringMatching(/active/)],
  ],
  ["a lost connection", networkError, false, ["No answer came"]],
  [
    "a lost connection before there is a card to charge",
    networkError,
    false,
    ["Something went wrong"],
    false,
  ],
])("only a first refusal of the card asks for one: %s", (_, error, isSheetOpen, expected, hasCard = true) => {
  const events: string[] = [];
  const openSheet = () => events.push("sheet");
  generateHandlePurchaseError({ hasCard, isChange: false, isSheetOpen, openSheet })(error);
  expect([...events, ...openDialogs.map(({ label }) => label)]).toEqual(expected);
});

test.each([declined, networkError, createRejection("Invalid plan selected")])(
  "whoever loses the old plan without getting the new one learns of it: %s",
  async (error) => {
    const openSheet = jest.fn();
    await generatePurchase({
      ...defaultPurchaseOptions,
      cancelSubscription: async () => ({}),
      verifyOffer: async () => ({ accessFlags: [], user: withPlan("VIRTUAL") }),
      purchase: async (isChange) =>
        generateHandlePurchaseError({ hasCard: true, isChange, isSheetOpen: false, openSheet })(error),
    })();
    const [dialog] = openDialogs;
    expect(JSON.stringify(dialog?.content)).toContain("Your previous plan has ended.");
    pressDialogButton("OK");
    await flushPromises();
    expect(openSheet).toHaveBeenCalledTimes(error === declined ? 1 : 0);
  },
);

test("whoever may have lost the old plan, as its answer got lost, learns of it", async () => {
  const purchase = jest.fn();
  await generatePurchase({
    ...defaultPurchaseOptions,
    cancelSubscription: async () => ({ error: networkError }),
    verifyOffer: async () => ({ accessFlags: [], user: withPlan("VIRTUAL") }),
    purchase,
  })();
  expect(openDialogs).toMatchObject([{ label: "Your previous plan may have ended" }]);
  expect(purchase).not.toHaveBeenCalled();
});

const refetchDone = async () => ({ data: { user: { isDone: true } } });
const refetchNotDone = async () => ({ data: { user: { isDone: false } } });
const refetchFailed = async () => ({ ...(await refetchDone()), error: networkError });
const refetchAborted = () => Promise.reject(new DOMException("The operation was aborted.", "AbortError"));

const alreadyCancelled = createRejection("User is not a subscriber");

test.each([
  ["is lost and that was done", networkError, refetchDone, {}],
  ["is lost and that wasn't done", networkError, refetchNotDone, { error: networkError }],
  ["is lost and that may have been done", networkError, refetchFailed, { error: new OutcomeUnknownError() }],
  [
    "is lost, for all that a closed screen hears",
    networkError,
    refetchAborted,
    { error: new OutcomeUnknownError() },
  ],
  ["is a refusal, as the press before did it", alreadyCancelled, refetchDone, {}],
  ["is a refusal", alreadyCancelled, refetchNotDone, { error: alreadyCancelled }],
  ["is a refusal, and nobody tells more", alreadyCancelled, refetchFailed, { error: alreadyCancelled }],
])("a change whose answer %s", async (_, error, refetch, outcome) => {
  const isApplied = (member: { isDone: boolean }) => member.isDone;
  expect(await sendAndVerify({ isApplied, refetch, send: async () => ({ error }) })).toEqual(outcome);
});

test("a change that can't leave the phone wasn't made", async () => {
  const { network } = phone.state;
  phone.change({ network: { isConnected: false, isInternetReachable: false, type: "none" } });
  const send = async () => ({ error: networkError });
  expect(await sendAndVerify({ isApplied: () => true, refetch: refetchFailed, send })).toEqual({
    error: networkError,
  });
  phone.change({ network });
});
