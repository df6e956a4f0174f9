import { convertPhoneNumber as convertWithTestNumbers } from "@quorvale/core/src/phoneNumbers";
import { settings } from "@quorvale/device";

const testNumbers = [settings.APPLE_TEST_NUMBER, settings.FB_TEST_NUMBER, settings.FB_TEST_NUMBER_2];

/** Returns the number in the E.164 format, or null if it is invalid. The test numbers of this build count as valid. */
export const convertPhoneNumber = (text: string | null | undefined): string | null =>
  convertWithTestNumbers(text, testNumbers);
