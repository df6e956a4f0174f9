import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { submitRequest } from "./PaymentMethodSubmit.utils";
import { preventDoubleCharge } from "./unconfirmedPayments";

type Options = Partial<Parameters<typeof submitRequest>[0]>;
type Step = "billing" | "card" | "store" | "pay";

/**
 * Runs a payment, and returns a list of the steps that were sent, the outcome, and the messages that the member saw. The
 * steps in `rejections` fail with the given error.
 */
const pay = async (rejections: Partial<Record<Step, string>>, options: Options) => {
  openDialogs.length = 0;
  const events: string[] = [];
  const send = async (step: Step, input = "") => {
    events.push(step + input);
    return rejections[step] ? { error: new Error(`GraphQL error: ${rejections[step]}`) } : {};
  };
  await submitRequest({
    addPaymentMethod: ({ input }) =>
      send("store", ` ${input.paymentMethodId}${input.setAsDefault ? " as default" : ""}`),
    cardField: {
      createPaymentMethod: async () =>
        (await send("card")).error ? { error: { message: "No" } } : { paymentMethod: { id: "new" } },
      valid: true,
    },
    createBillingAccount: () => send("billing"),
    checkHasBillingAccount: async () => true,
    setNewCard: (card) => card && events.push(`keep ${card.id}`),
    newCard: null,
    onError: ({ hasValidPaymentMethod }) => events.push(hasValidPaymentMethod ? "failed" : "no card"),
    onSuccess: () => events.push("done"),
    selectedPaymentMethod: "stored",
    shouldSaveNewCard: true,
    shouldSetAsDefault: false,
    shouldUseNewPaymentMethod: false,
    submitPayment: (paymentMethodId) => send("pay", ` ${paymentMethodId}`),
    ...options,
  });
  await new Promise((resolve) => setTimeout(resolve));
  return [...events, ...openDialogs.map(({ label }) => label)].join(", ");
};

const firstCard: Options = {
  checkHasBillingAccount: async () => false,
  shouldSetAsDefault: true,
  shouldUseNewPaymentMethod: true,
};
const newCard: Options = { shouldUseNewPaymentMethod: true };
const incompleteField = { createPaymentMethod: async () => ({ paymentMethod: { id: "new" } }), valid: false };
const unreachableField = {
  createPaymentMethod: () => Promise.reject(new Error("No connection")),
  valid: true,
};
const GENERIC_ERROR = "Something went wrong";
const declinedCard = { store: "Your card was declined" };
const declinedText = "Card declined. Please try again or try a new card.";

test.each<[string, Partial<Record<Step, string>>, Options, string]>([
  ["a first card", {}, firstCard, "billing, card, store new as default, pay new, done"],
  [
    "a first card without a billing account",
    { billing: "No" },
    firstCard,
    "billing, no card, Something went wrong",
  ],
  ["a stored card", {}, {}, "pay stored, done"],
  ["a stored card as default", {}, { shouldSetAsDefault: true }, "store stored as default, pay stored, done"],
  ["no card at all", {}, { selectedPaymentMethod: null }, "no card"],
  ["a card for one time", {}, { ...newCard, shouldSaveNewCard: false }, "card, pay new, done"],
  ["a card that isn't complete", {}, { ...newCard, cardField: incompleteField }, "no card"],
  [
    "a card that isn't complete, on a screen without words for it",
    {},
    { ...newCard, cardField: incompleteField, onError: undefined },
    "The card that was entered is not valid. Please use a different card.",
  ],
  ["a card that the processor refuses", { card: "No" }, newCard, "card, no card"],
  ["a card whose processor is out of reach", {}, { ...newCard, cardField: unreachableField }, GENERIC_ERROR],
  [
    "a card that got no answer, and isn't made anew",
    {},
    { ...newCard, newCard: { id: "sent", isStored: false } },
    "store sent, pay sent, done",
  ],
  ["a guest", {}, { ...firstCard, isGuest: true }, "card, pay new, done"],
  ["a form with faults", {}, { validationCallback: () => false }, ""],
  [
    "a card that is only not stored",
    declinedCard,
    newCard,
    "card, store new, pay new, done, Your purchase is complete, but the card was not stored.",
  ],
  [
    "a card that is neither stored nor charged",
    { ...declinedCard, pay: "No" },
    newCard,
    `card, store new, pay new, failed, ${declinedText}`,
  ],
  ["a refused purchase", { pay: "No" }, {}, "pay stored, failed"],
  ["a new card that only was stored", { pay: "No" }, newCard, "card, store new, pay new, keep new, failed"],
  [
    "a default card that is refused",
    declinedCard,
    { isDefaultCardCharged: true, shouldSetAsDefault: true },
    `store stored as default, failed, ${declinedText}`,
  ],
  [
    "a stored card that can't become the default",
    { store: "No such token" },
    { shouldSetAsDefault: true },
    "store stored as default, pay stored, done, Your purchase is complete, but the card was not made your default one.",
  ],
  [
    "a stored card that can't become the default, in the settings",
    { store: "No such token" },
    { shouldSetAsDefault: true, submitPayment: undefined },
    "store stored as default, failed, Sorry, we were unable to make this card your default one. Please try again.",
  ],
  ["the settings", {}, { ...newCard, submitPayment: undefined }, "card, store new, done"],
  [
    "the settings, refused",
    declinedCard,
    { ...newCard, submitPayment: undefined },
    `card, store new, failed, ${declinedText}`,
  ],
])("%s: %j", async (_, rejections, options, events) => {
  expect(await pay(rejections, options)).toBe(events);
});

test("whoever got no answer is asked before they pay again, as long as the first payment may still arrive", async () => {
  openDialogs.length = 0;
  let hasArrived = false;
  const confirmPayment = (sentAgo: number) =>
    preventDoubleCharge({ read: async () => ({ time: Date.now() - sentAgo }) }, async () => !hasArrived);
  expect(await confirmPayment(160_000)).toBe(true);
  expect(openDialogs).toEqual([]);

  const answerPrompt = async (text: string, arrivesMeanwhile = false) => {
    const outcome = confirmPayment(140_000);
    await new Promise(process.nextTick);
    hasArrived = arrivesMeanwhile;
    pressDialogButton(text);
    return outcome;
  };
  expect(await answerPrompt("Not Now")).toBe(false);
  expect(await answerPrompt("Pay Again")).toBe(true);
  expect(await answerPrompt("Pay Again", true)).toBe(false);
});
