import { isWebUrl, settings, urlOpener } from "@quorvale/device";
import { isIos } from "../platform";

const SUPPORT_URL = `mailto:${settings.SUPPORT_EMAIL}`;

const openUrlOrThrow = async (url: string): Promise<void> => {
  if (!(await urlOpener.canOpen(url))) throw new Error("Invalid URL");
  await urlOpener.open(url);
};

export const generateSendSMS =
  ({ phoneNumber, body }: { phoneNumber: string; body: string }) =>
  (): Promise<void> =>
    openUrlOrThrow(`sms:${phoneNumber}${isIos ? "&" : "?"}body=${encodeURIComponent(body)}`);

/** Returns undefined if there is no phone number, so that the button does nothing. */
export const generateOpenPhoneApp = ({ phoneNumber }: { phoneNumber?: string | null }) =>
  phoneNumber == null
    ? undefined
    : (): Promise<void> => openUrlOrThrow(`tel:${phoneNumber.replace(/\D/g, "")}`);

/**
 * Creates a handler that only opens web pages and e-mails to the support. It ignores all other URLs, because many come from
 * outside, such as the schedule of a venue.
 */
export const generateOpenURL =
  ({ url }: { url?: string | null }) =>
  async (): Promise<void> => {
    if (url !== SUPPORT_URL && !isWebUrl(url)) return;
    if (await urlOpener.canOpen(url)) await urlOpener.open(url);
  };
