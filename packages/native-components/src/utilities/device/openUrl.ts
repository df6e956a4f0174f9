import { isWebUrl, type OpenUrlOptions, settings, urlOpener } from "@quorvale/device";
import { isIos, isWeb } from "../platform";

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
export const openUrl = async (url?: string | null, options?: OpenUrlOptions): Promise<void> => {
  if (url !== SUPPORT_URL && !isWebUrl(url)) return;
  // Don't wait for `canOpen` on the web site, because the browser could then block the new tab.
  if (isWeb || (await urlOpener.canOpen(url))) await urlOpener.open(url, options);
};

export const generateOpenURL =
  ({ url, ...options }: OpenUrlOptions & { url?: string | null }) =>
  (): Promise<void> =>
    openUrl(url, options);
