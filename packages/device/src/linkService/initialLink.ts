import { startUpSettings } from "../settings/startUpSettings";
import type { OpenedLink } from "./types";

/** A short link of the simulated phone is an address of its page that spells out the link's data. */
export const SHORT_LINK_PATH = "/link";

/** The link that opened the page. */
export let initialLink: OpenedLink | undefined;

/** The page calls it when it starts: later the navigation has read the link as a path of the app. */
export const captureInitialLink = (): void => {
  const { href, pathname, search } = window.location;
  if (!startUpSettings.isPhoneSimulated || pathname !== SHORT_LINK_PATH) return;
  window.history.replaceState(null, "", "/");
  const data = Object.fromEntries(new URLSearchParams(search));
  initialLink = { params: { ...data, "+clicked_branch_link": true }, uri: href };
};
