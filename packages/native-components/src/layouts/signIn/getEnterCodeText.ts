import { convertPhoneNumberToHuman } from "@quorvale/core/src/phoneNumbers";

/** The number has a line of its own, or it would be broken at its dash. */
export const getEnterCodeText = (phoneNumber?: string | null): string =>
  `Enter the verification code we sent to\n${convertPhoneNumberToHuman(phoneNumber) ?? ""}`.trimEnd();
