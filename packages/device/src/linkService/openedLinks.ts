import type { OpenedLink } from "./types";

type Message = { link: OpenedLink } | { isTaken: true };

const ANSWER_TIME = 400;

const subscribers = new Set<(link: OpenedLink) => void>();
let waitingLink: OpenedLink | undefined;

/** Opens a link as if the phone's person had pressed it. */
export const openLink = (link: OpenedLink): void => {
  if (!subscribers.size) waitingLink = link;
  for (const onLink of subscribers) onLink(link);
};

export const subscribeToLinks = (onLink: (link: OpenedLink) => void): (() => void) => {
  subscribers.add(onLink);
  if (waitingLink) onLink(waitingLink);
  waitingLink = undefined;
  return () => subscribers.delete(onLink);
};

let pages: BroadcastChannel | undefined;

/**
 * A browser opens a link in a page of its own, but a phone has the app only once: the new page hands its link to
 * the one that is already open, and follows it itself when there is none.
 */
export const connectPages = (openingLink: OpenedLink | undefined): void => {
  if (pages) return;
  const channel = new BroadcastChannel("quorvale-links");
  pages = channel;
  const send = (message: Message) => channel.postMessage(message);
  let offer: ReturnType<typeof setTimeout> | undefined;
  if (openingLink) {
    send({ link: openingLink });
    offer = setTimeout(() => {
      offer = undefined;
      openLink(openingLink);
    }, ANSWER_TIME);
  }
  channel.onmessage = ({ data }: MessageEvent<Message>) => {
    if ("link" in data) {
      send({ isTaken: true });
      openLink(data.link);
    } else if (offer) {
      clearTimeout(offer);
      window.top?.close();
    }
  };
};
