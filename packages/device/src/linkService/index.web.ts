import { settings } from "../settings";
import { startUpSettings } from "../settings/startUp";
import { getSimulatedPhone } from "../simulator";
import { createLinkObject, webLinks } from "./linkObjects";
import type { LinkService, OpenedLink } from "./types";

export type * from "./types";

/** A short link of the simulated phone is an address of its page that spells out the link's data. */
const SHORT_LINK_PATH = "/link";

const createShortLink = (metadata: Record<string, string>): string => {
  const url = new URL(SHORT_LINK_PATH, globalThis.location?.origin ?? settings.API_URL);
  url.search = new URLSearchParams(metadata).toString();
  return url.href;
};

/** Takes the link from the address before the navigation reads it as a path of the app. */
const takeOpeningLink = (): OpenedLink | undefined => {
  const { href, pathname, search } = window.location;
  if (pathname !== SHORT_LINK_PATH) return undefined;
  window.history.replaceState(null, "", "/");
  const data = Object.fromEntries(new URLSearchParams(search));
  return { params: { ...data, "+clicked_branch_link": true }, uri: href };
};

// Unit tests have no page that a link could open.
const isInPage = startUpSettings.isPhoneSimulated && Boolean(globalThis.document);
const openingLink = isInPage ? takeOpeningLink() : undefined;

const record = async (call: string, input?: unknown): Promise<void> =>
  (await getSimulatedPhone("Link service")).record("linkService", call, input);

const simulatedLinks: LinkService = {
  subscribe: (onLink) => {
    let isSubscribed = true;
    let unsubscribe = () => {};
    void import("./openedLinks").then(({ connectPages, subscribeToLinks }) => {
      if (isSubscribed) unsubscribe = subscribeToLinks(onLink);
      if (isInPage) connectPages(openingLink);
    });
    return () => {
      isSubscribed = false;
      unsubscribe();
    };
  },
  createLinkObject: async (content) => {
    await record("createLinkObject", content);
    return createLinkObject({
      generateShortUrl: async (properties, controlParameters) => {
        await record("generateShortUrl", { properties, controlParameters });
        return { url: createShortLink(content.customMetadata) };
      },
      release: () => void record("release", content.canonicalIdentifier),
    });
  },
  setIdentity: (userId) => void record("setIdentity", userId),
  logout: () => void record("logout"),
};

export const linkService = startUpSettings.isPhoneSimulated ? simulatedLinks : webLinks;
