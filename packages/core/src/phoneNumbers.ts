/**
 * The package's index doesn't export this file, because it contains the number formats of all countries. These are larger than
 * the rest of the package.
 */
import { type PhoneNumber, parsePhoneNumberFromString } from "libphonenumber-js/min";

const parsePhoneNumber = (text: string | null | undefined): PhoneNumber | undefined =>
  text ? parsePhoneNumberFromString(text, "US") : undefined;

/**
 * Returns the number in the E.164 format, or null if it is invalid. In this format, each phone number is always written the same
 * way, so the result can identify a contact. `testNumbers` are accepted although they are invalid, because the reviewers of the
 * app stores use them to log in.
 */
export const convertPhoneNumber = (
  text: string | null | undefined,
  testNumbers: readonly string[],
): string | null => {
  const phoneNumber = parsePhoneNumber(text);
  if (!phoneNumber) return null;
  return phoneNumber.isValid() || testNumbers.includes(phoneNumber.number) ? phoneNumber.number : null;
};

/** Returns the number in the format of its own country, or null if it is invalid. */
export const convertPhoneNumberToHuman = (text: string | null | undefined): string | null => {
  const phoneNumber = parsePhoneNumber(text);
  return phoneNumber?.isValid() ? phoneNumber.formatNational() : null;
};
