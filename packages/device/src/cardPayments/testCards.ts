import type { PaymentMethodResult } from "./types";

/** The text that the user has typed into each input of the simulated card field. */
export type TypedCard = { number: string; expiry: string; cvc: string };

/** The payment service's public test cards: the id of the payment method for each card number. */
const paymentMethodIds: Record<string, string> = {
  "4242424242424242": "pm_card_visa",
  "4000056655665556": "pm_card_visa_debit",
  "5555555555554444": "pm_card_mastercard",
  "378282246310005": "pm_card_amex",
  "6011111111111117": "pm_card_discover",
  "4000000000000002": "pm_card_chargeDeclined",
  "4000000000009995": "pm_card_chargeDeclinedInsufficientFunds",
  "4000000000000069": "pm_card_chargeDeclinedExpiredCard",
  "4000000000000127": "pm_card_chargeDeclinedIncorrectCvc",
  "4000000000000119": "pm_card_chargeDeclinedProcessingError",
  "4000000000000341": "pm_card_chargeCustomerFail",
};

const getDigits = (text: string) => text.replace(/\D/g, "");

export const formatCardInput = ({ number, expiry, cvc }: TypedCard): TypedCard => ({
  number: getDigits(number)
    .slice(0, 16)
    .replace(/(\d{4})(?=\d)/g, "$1 "),
  expiry: getDigits(expiry)
    .slice(0, 4)
    .replace(/^(\d{2})(?=\d)/, "$1/"),
  cvc: getDigits(cvc).slice(0, 4),
});

const isAmex = (number: string) => /^3[47]/.test(number);

/**
 * Returns whether the last digit of a card number fits the others. This detects typing errors: in a valid
 * number, the sum below ends in 0 (Luhn algorithm).
 */
const hasValidCheckDigit = (number: string) => {
  const sum = [...number].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
};

const fieldNames: Record<keyof TypedCard, string> = {
  number: "card number",
  expiry: "card's expiration date",
  cvc: "card's security code",
};

type CardError = { field: keyof TypedCard; problem: "incomplete" | "invalid" };

/** Returns the first problem of a typed card, or null if the card can be used. */
export const validateCard = (card: TypedCard, now = new Date()): CardError | null => {
  const number = getDigits(card.number);
  if (number.length < (isAmex(number) ? 15 : 16)) return { field: "number", problem: "incomplete" };
  if (!hasValidCheckDigit(number)) return { field: "number", problem: "invalid" };

  if (getDigits(card.expiry).length < 4) return { field: "expiry", problem: "incomplete" };
  const [month = 0, year = 0] = card.expiry.split("/").map(Number);
  const isOver = new Date(2000 + year, month) <= now;
  if (month < 1 || month > 12 || isOver) return { field: "expiry", problem: "invalid" };

  if (card.cvc.length < (isAmex(number) ? 4 : 3)) return { field: "cvc", problem: "incomplete" };
  return null;
};

export const createTestPaymentMethod = (card: TypedCard): PaymentMethodResult => {
  const error = validateCard(card);
  if (error) return { error: { message: `Your ${fieldNames[error.field]} is ${error.problem}.` } };
  const id = paymentMethodIds[getDigits(card.number)];
  if (!id) return { error: { message: "The sandbox takes only test cards, such as 4242 4242 4242 4242." } };
  return { paymentMethod: { id } };
};
