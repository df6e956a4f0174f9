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

/**
 * Creates a handler that opens the phone app to call a number. Returns undefined if there is no number, so
 * that the button does nothing.
 */
export const generateOpenPhoneApp = ({ phoneNumber }: { phoneNumber?: string | null }) =>
  phoneNumber == null
    ? undefined
    : (): Promise<void> => openUrlOrThrow(`tel:${phoneNumber.replace(/\D/g, "")}`);

/**
 * Opens a web page, or an e-mail to customer support. All other URLs are ignored, because many URLs come from
 * outside the app.
 */
export const openUrl = async (url?: string | null): Promise<void> => {
  if (url !== SUPPORT_URL && !isWebUrl(url)) return;
  if (await urlOpener.canOpen(url)) await urlOpener.open(url);
};

export const generateOpenURL =
  ({ url }: { url?: string | null }) =>
  (): Promise<void> =>
    openUrl(url);
