import { convertPhoneNumber as convertWithTestNumbers } from "@quorvale/core/src/phoneNumbers";
import { settings } from "@quorvale/device";

const testNumbers = [settings.APPLE_TEST_NUMBER, settings.FB_TEST_NUMBER, settings.FB_TEST_NUMBER_2];

/**
 * Returns the phone number in the international format E.164, or null if it is invalid. The test numbers of
 * this build count as valid.
 */
export const convertPhoneNumber = (text: string | null | undefined): string | null =>
  convertWithTestNumbers(text, testNumbers);
