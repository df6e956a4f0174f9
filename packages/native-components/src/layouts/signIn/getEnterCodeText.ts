import { convertPhoneNumberToHuman } from "@quorvale/core/src/phoneNumbers";

/**
 * Returns the text that says where the code was sent. The phone number has its own line, so that it doesn't
 * wrap at a hyphen.
 */
export const getEnterCodeText = (phoneNumber?: string | null): string =>
  `Enter the verification code we sent to\n${convertPhoneNumberToHuman(phoneNumber) ?? ""}`.trimEnd();
