type Expiry = { readonly cardExpirationMonth: number | null; readonly cardExpirationYear: number | null };

/** Returns whether a card has expired. Cards are valid until the end of their expiry month. */
export const isCardExpired = (
  { cardExpirationMonth: month, cardExpirationYear: year }: Expiry,
  now = new Date(),
): boolean => month != null && year != null && now >= new Date(year, month);

export const getExpiryText = ({ cardExpirationMonth, cardExpirationYear }: Expiry): string =>
  cardExpirationMonth == null || cardExpirationYear == null
    ? ""
    : `Exp ${String(cardExpirationMonth).padStart(2, "0")}/${String(cardExpirationYear).slice(-2)}`;
