import { convertPhoneNumberToHuman } from "@quorvale/core/src/phoneNumbers";

/** Puts the phone number on its own line. Otherwise it could wrap at a hyphen. */
export const getEnterCodeText = (phoneNumber?: string | null): string =>
  `Enter the verification code we sent to\n${convertPhoneNumberToHuman(phoneNumber) ?? ""}`.trimEnd();
