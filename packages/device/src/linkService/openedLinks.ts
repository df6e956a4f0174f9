import { externalWindowName, isExternalWindow } from "../urls/externalWindow";
import type { OpenedLink } from "./types";

/**
 * A message between the app's window and a window that the app has opened, named `windowName`. The opened
 * window sends a `link`. The app's window opens this link, and confirms it with a message without a `link`.
 */
type Message = { windowName: string; link?: OpenedLink };

const RESPONSE_TIMEOUT_MS = 400;

const subscribers = new Set<(link: OpenedLink) => void>();
let pendingLink: OpenedLink | undefined;

/**
 * Passes a link to the app, as if the user had pressed it. If the app isn't listening yet, the link waits
 * until it is.
 */
export const passLinkToApp = (link: OpenedLink): void => {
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
 * Opens the link that this page was started with, if there is one. Usually, the link opens right here.
 *
 * There is one exception. The app opens external pages, such as the one for payouts, in a new window. From
 * there, a link leads back to the app, but still in the new window. So this window passes the link to the
 * window that opened it, and closes. If that window doesn't respond, the link opens here.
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
    fallbackTimeout = setTimeout(() => passLinkToApp(initialLink), RESPONSE_TIMEOUT_MS);
  } else if (initialLink) {
    passLinkToApp(initialLink);
  }
  channel.onmessage = ({ data: { link, windowName } }: MessageEvent<Message>) => {
    if (link && windowName === externalWindowName) {
      send({ windowName });
      passLinkToApp(link);
    } else if (!link && fallbackTimeout && windowName === ownWindowName) {
      clearTimeout(fallbackTimeout);
      window.top?.close();
    }
  };
};
