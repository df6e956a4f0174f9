import { convertPhoneNumberToHuman } from "@quorvale/core/src/phoneNumbers";

/**
 * Returns the text that says where the code was sent. The phone number is on a line of its own, because it could wrap at a
 * hyphen.
 */
export const getEnterCodeText = (phoneNumber?: string | null): string =>
  `Enter the verification code we sent to\n${convertPhoneNumberToHuman(phoneNumber) ?? ""}`.trimEnd();
