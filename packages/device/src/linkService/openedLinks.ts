import { externalWindowName, isExternalWindow } from "../urls/externalWindow";
import type { OpenedLink } from "./types";

/** Each names the window that the link was opened in. */
type Message = { windowName: string; link?: OpenedLink };

const RESPONSE_TIMEOUT_MS = 400;

const subscribers = new Set<(link: OpenedLink) => void>();
let pendingLink: OpenedLink | undefined;

/** Opens a link as if the phone's person had pressed it. */
export const openLink = (link: OpenedLink): void => {
  if (!subscribers.size) pendingLink = link;
  for (const onLink of subscribers) onLink(link);
};

export const subscribeToLinks = (onLink: (link: OpenedLink) => void): (() => void) => {
  subscribers.add(onLink);
  if (pendingLink) onLink(pendingLink);
  pendingLink = undefined;
  return () => subscribers.delete(onLink);
};

let linkChannel: BroadcastChannel | undefined;

/**
 * A link that ends an outside page, such as that of the payouts, comes back to a window that the app has opened for it.
 * That window hands the link to the page it came from and closes; when that is gone, and for every other link, it is
 * opened where it stands.
 */
export const forwardLinkToOpener = (initialLink: OpenedLink | undefined): void => {
  if (linkChannel) return;
  const channel = new BroadcastChannel("quorvale-links");
  linkChannel = channel;
  const send = (message: Message) => channel.postMessage(message);
  const ownWindowName = window.top?.name ?? "";
  let fallbackTimeout: ReturnType<typeof setTimeout> | undefined;
  if (initialLink && isExternalWindow(ownWindowName)) {
    send({ link: initialLink, windowName: ownWindowName });
    fallbackTimeout = setTimeout(() => openLink(initialLink), RESPONSE_TIMEOUT_MS);
  } else if (initialLink) {
    openLink(initialLink);
  }
  channel.onmessage = ({ data: { link, windowName } }: MessageEvent<Message>) => {
    if (link && windowName === externalWindowName) {
      send({ windowName });
      openLink(link);
    } else if (!link && fallbackTimeout && windowName === ownWindowName) {
      clearTimeout(fallbackTimeout);
      window.top?.close();
    }
  };
};
