/*
 * Checks which stored card a payment uses, given the member's choice and the default, and when a
 * card counts as expired. The payment methods are spread from one another, so each differs from
 * the one before only in the fields that it names.
 */
import { getExpiryText, getIsExpired } from "../creditCardItem/CreditCardItem.utils";
import { getCards, getSelectedCardId } from "./PaymentMethodSelection.utils";

const method = { cardBrand: "visa", cardExpirationMonth: 9, cardExpirationYear: 2031, cardLast4: "4242" };
const first = { ...method, id: "first", isDefault: false, type: "card" };
const preferred = { ...first, id: "preferred", isDefault: true };
const bank = { ...preferred, id: "bank", type: "us_bank_account" };

test.each([
  ["the default card", [first, preferred], null, "preferred"],
  ["the first one when none is the default", [first], null, "first"],
  ["the chosen one", [first, preferred], "first", "first"],
  ["the default one when the chosen one is gone", [first, preferred], "gone", "preferred"],
  ["nothing that the list doesn't show", [bank], "bank", null],
])("pays with %s", (_, methods, selectedPaymentMethod, id) => {
  expect(getSelectedCardId({ cards: getCards(methods), selectedPaymentMethod })).toBe(id);
});

test("a card is good until its month is over", () => {
  expect(getExpiryText(method)).toBe("Exp 09/31");
  // `Date` counts months from 0, so 8 is September and 9 is October.
  expect(getIsExpired(method, new Date(2031, 8, 30, 23, 59))).toBe(false);
  expect(getIsExpired(method, new Date(2031, 9, 1))).toBe(true);
});
