/*
 * Runs `submitRequest` with fake steps and checks which of them are sent, in what order, and what
 * the member is told. `pay` turns a whole run into one string, and each case states only how it
 * differs from a successful payment with a stored card. The last test covers `preventDoubleCharge`
 * on its own, with an earlier payment on either side of the time limit.
 */
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { submitRequest } from "./PaymentMethodSubmit.utils";
import { preventDoubleCharge } from "./unconfirmedPayments";

type Options = Partial<Parameters<typeof submitRequest>[0]>;
type Step = "billing" | "card" | "store" | "pay";

/**
 * Runs a payment. Returns the steps that were sent, the outcome, and the messages that the member saw. The
 * steps in `rejections` fail with the given error.
 */
const pay = async (rejections: Partial<Record<Step, string>>, options: Options) => {
  // Emptied in place, because an import can't be reassigned. Dialogs from the previous case would
  // otherwise end up in this one's string.
  openDialogs.length = 0;
  const events: string[] = [];
  const send = async (step: Step, input = "") => {
    events.push(step + input);
    // A failed step resolves with an `error`, because `submitRequest` reads the result and doesn't
    // catch a rejection of these steps.
    return rejections[step] ? { error: new Error(`GraphQL error: ${rejections[step]}`) } : {};
  };
  await submitRequest({
    addPaymentMethod: ({ input }) =>
      send("store", ` ${input.paymentMethodId}${input.setAsDefault ? " as default" : ""}`),
    cardField: {
      // A rejected card gives a result without a `paymentMethod`, so `submitRequest` finds no id
      // and treats the card as invalid.
      createPaymentMethod: async () =>
        (await send("card")).error ? { error: { message: "No" } } : { paymentMethod: { id: "new" } },
      valid: true,
    },
    createBillingAccount: () => send("billing"),
    checkHasBillingAccount: async () => true,
    // Null means that the server rejected the card. It adds no event, so a declined new card shows
    // no "keep" in the string.
    setNewCard: (card) => card && events.push(`keep ${card.id}`),
    newCard: null,
    // "no card" also stands for a billing account that couldn't be created, because
    // `hasValidPaymentMethod` is false in both cases.
    onError: ({ hasValidPaymentMethod }) => events.push(hasValidPaymentMethod ? "failed" : "no card"),
    onSuccess: () => events.push("done"),
    selectedPaymentMethod: "stored",
    shouldSaveNewCard: true,
    shouldSetAsDefault: false,
    shouldUseNewPaymentMethod: false,
    submitPayment: (paymentMethodId) => send("pay", ` ${paymentMethodId}`),
    ...options,
  });
  // Waits for a timer, so that work that `submitRequest` started without awaiting it can finish
  // before the dialogs are read.
  await new Promise((resolve) => setTimeout(resolve));
  // Dialogs come last even if they opened earlier. For a declined card in the settings, the
  // message opens before `onError` runs, but the string has "failed" first.
  return [...events, ...openDialogs.map(({ label }) => label)].join(", ");
};

/**
 * Needs every step: the billing account, the card's id, the request that stores it, and the
 * purchase.
 */
const firstCard: Options = {
  checkHasBillingAccount: async () => false,
  shouldSetAsDefault: true,
  shouldUseNewPaymentMethod: true,
};
const newCard: Options = { shouldUseNewPaymentMethod: true };
/**
 * Creating the card would succeed here, so "no card" shows that `valid` is checked first.
 */
const incompleteField = { createPaymentMethod: async () => ({ paymentMethod: { id: "new" } }), valid: false };
/**
 * Throws instead of returning a result. The card may be fine, so the member sees the general
 * error, and `onError` isn't called.
 */
const unreachableField = {
  createPaymentMethod: () => Promise.reject(new Error("No connection")),
  valid: true,
};
const GENERIC_ERROR = "Something went wrong";
const declinedCard = { store: "Your card was declined" };
const declinedText = "Card declined. Please try again or try a new card.";

// Each row has a name, the steps that fail, the options and the expected string. A card that can't
// be stored ends the payment if there is no `submitPayment` or if the default card is charged.
// Otherwise the purchase goes on, and the member hears about the card afterwards.
test.each<[string, Partial<Record<Step, string>>, Options, string]>([
  ["a first card", {}, firstCard, "billing, card, store new as default, pay new, done"],
  [
    "a first card when no billing account can be created",
    { billing: "No" },
    firstCard,
    "billing, no card, Something went wrong",
  ],
  ["a stored card", {}, {}, "pay stored, done"],
  [
    "a stored card that becomes the default",
    {},
    { shouldSetAsDefault: true },
    "store stored as default, pay stored, done",
  ],
  ["no selected card", {}, { selectedPaymentMethod: null }, "no card"],
  ["a new card that isn't to be stored", {}, { ...newCard, shouldSaveNewCard: false }, "card, pay new, done"],
  ["an incomplete card", {}, { ...newCard, cardField: incompleteField }, "no card"],
  [
    "an incomplete card on a screen without its own error message",
    {},
    { ...newCard, cardField: incompleteField, onError: undefined },
    "The card that was entered is not valid. Please use a different card.",
  ],
  ["a card that the payment service rejects", { card: "No" }, newCard, "card, no card"],
  [
    "a new card when the payment service can't be reached",
    {},
    { ...newCard, cardField: unreachableField },
    GENERIC_ERROR,
  ],
  [
    "a new card with an unconfirmed request, whose id is reused",
    {},
    { ...newCard, newCard: { id: "sent", isStored: false } },
    "store sent, pay sent, done",
  ],
  ["a guest", {}, { ...firstCard, isGuest: true }, "card, pay new, done"],
  ["a purchase that fails its validation", {}, { validationCallback: () => false }, ""],
  [
    "a new card that is charged but can't be stored",
    declinedCard,
    newCard,
    "card, store new, pay new, done, Your purchase is complete, but your card wasn’t saved.",
  ],
  [
    "a new card that can neither be stored nor charged",
    { ...declinedCard, pay: "No" },
    newCard,
    "card, store new, pay new, failed",
  ],
  ["a rejected purchase", { pay: "No" }, {}, "pay stored, failed"],
  [
    "a new card that is stored but can't be charged",
    { pay: "No" },
    newCard,
    "card, store new, pay new, keep new, failed",
  ],
  [
    "a default card that is declined",
    declinedCard,
    { isDefaultCardCharged: true, shouldSetAsDefault: true },
    `store stored as default, failed, ${declinedText}`,
  ],
  [
    "a stored card that can't become the default",
    { store: "No such token" },
    { shouldSetAsDefault: true },
    "store stored as default, pay stored, done, Your purchase is complete, but your card wasn’t set as your default.",
  ],
  [
    "a stored card that can't become the default, in the settings",
    { store: "No such token" },
    { shouldSetAsDefault: true, submitPayment: undefined },
    "store stored as default, failed, Sorry, we were unable to make this your default card. Please try again.",
  ],
  ["a new card in the settings", {}, { ...newCard, submitPayment: undefined }, "card, store new, done"],
  [
    "a declined card in the settings",
    declinedCard,
    { ...newCard, submitPayment: undefined },
    `card, store new, failed, ${declinedText}`,
  ],
])("%s: %j", async (_, rejections, options, events) => {
  expect(await pay(rejections, options)).toBe(events);
});

test("after an unconfirmed payment, the member has to confirm another one while the first may still go through", async () => {
  openDialogs.length = 0;
  let hasArrived = false;
  // The offer stops being valid once the earlier payment has arrived.
  const confirmPayment = (sentAgo: number) =>
    preventDoubleCharge({ read: async () => ({ time: Date.now() - sentAgo }) }, async () => !hasArrived);
  // After 160 seconds the earlier payment can no longer go through, so there is no prompt. After
  // 140 seconds, as used below, it still can.
  expect(await confirmPayment(160_000)).toBe(true);
  expect(openDialogs).toEqual([]);

  const answerPrompt = async (text: string, arrivesMeanwhile = false) => {
    const outcome = confirmPayment(140_000);
    // Lets the first offer check and the read of the earlier payment finish, so that the prompt is
    // open when its button is pressed.
    await new Promise(process.nextTick);
    // Set after the first offer check has passed, so only the check that follows the prompt can
    // notice it. That is why the last "Pay Again" below gives false.
    hasArrived = arrivesMeanwhile;
    pressDialogButton(text);
    return outcome;
  };
  expect(await answerPrompt("Not Now")).toBe(false);
  expect(await answerPrompt("Pay Again")).toBe(true);
  expect(await answerPrompt("Pay Again", true)).toBe(false);
});
