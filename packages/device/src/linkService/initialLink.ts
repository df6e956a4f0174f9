import { startUpSettings } from "../settings/startUpSettings";
import type { OpenedLink } from "./types";

/** Path of the simulated phone's short links. Their query contains the link's data. */
export const SHORT_LINK_PATH = "/link";

/** The link that opened the page. */
export let initialLink: OpenedLink | undefined;

/**
 * Stores the link that opened the page. Call this when the page starts, before the navigator treats the
 * page's URL as the path of a screen.
 */
export const captureInitialLink = (): void => {
  const { href, pathname, search } = window.location;
  if (!startUpSettings.isPhoneSimulated || pathname !== SHORT_LINK_PATH) return;
  window.history.replaceState(null, "", "/");
  const data = Object.fromEntries(new URLSearchParams(search));
  initialLink = { params: { ...data, "+clicked_branch_link": true }, uri: href };
};
