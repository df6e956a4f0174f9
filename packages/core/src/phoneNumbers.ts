/**
 * The package's index doesn't export this file, because it loads the phone number formats of all countries,
 * which are large.
 */
import { type PhoneNumber, parsePhoneNumberFromString } from "libphonenumber-js/min";

const parsePhoneNumber = (text: string | null | undefined): PhoneNumber | undefined =>
  text ? parsePhoneNumberFromString(text, "US") : undefined;

/**
 * Returns the number in the E.164 format, or null if it is invalid. Each number is written in only one way,
 * so the result can identify a contact. `testNumbers` are accepted although they are invalid. App store
 * reviewers log in with them.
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
