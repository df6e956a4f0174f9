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

/** Without a number there is no handler, and the button given it does nothing. */
export const generateOpenPhoneApp = ({ phoneNumber }: { phoneNumber?: string | null }) =>
  phoneNumber == null
    ? undefined
    : (): Promise<void> => openUrlOrThrow(`tel:${phoneNumber.replace(/\D/g, "")}`);

/**
 * Many addresses come from outside, such as a venue's schedule. Only pages of the web are opened, and a mail to the
 * support; anything else does nothing.
 */
export const generateOpenURL =
  ({ url }: { url?: string | null }) =>
  async (): Promise<void> => {
    if (url !== SUPPORT_URL && !isWebUrl(url)) return;
    if (await urlOpener.canOpen(url)) await urlOpener.open(url);
  };
