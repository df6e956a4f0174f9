/** Not in the package's index: the rules of all countries weigh more than the rest of the package. */
import { type PhoneNumber, parsePhoneNumberFromString } from "libphonenumber-js/min";

const parsePhoneNumber = (text: string | null | undefined): PhoneNumber | undefined =>
  text ? parsePhoneNumberFromString(text, "US") : undefined;

/**
 * The number in its E.164 form, which identifies a contact. `testNumbers` are the numbers of the accounts with which
 * the app is reviewed: no valid numbers, but accepted all the same.
 */
export const convertPhoneNumber = (
  text: string | null | undefined,
  testNumbers: readonly string[],
): string | null => {
  const phoneNumber = parsePhoneNumber(text);
  if (!phoneNumber) return null;
  return phoneNumber.isValid() || testNumbers.includes(phoneNumber.number) ? phoneNumber.number : null;
};

/** The number as people of its country write it. */
export const convertPhoneNumberToHuman = (text: string | null | undefined): string | null => {
  const phoneNumber = parsePhoneNumber(text);
  return phoneNumber?.isValid() ? phoneNumber.formatNational() : null;
};
