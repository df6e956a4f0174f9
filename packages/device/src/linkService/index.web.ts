import { settings } from "../settings";
import { startUpSettings } from "../settings/startUpSettings";
import { getSimulatedPhone } from "../simulator";
import { initialLink, SHORT_LINK_PATH } from "./initialLink";
import { createLinkObject, webLinkService } from "./linkObjects";
import type { LinkService } from "./types";

export type * from "./types";

const createShortLink = (metadata: Record<string, string>): string => {
  const url = new URL(SHORT_LINK_PATH, globalThis.location?.origin ?? settings.API_URL);
  url.search = new URLSearchParams(metadata).toString();
  return url.href;
};

const recordLinkServiceCall = async (call: string, input?: unknown): Promise<void> =>
  (await getSimulatedPhone("Link service")).record("linkService", call, input);

const simulatedLinkService: LinkService = {
  subscribe: (onLink) => {
    let isSubscribed = true;
    let unsubscribe = () => {};
    void import("./openedLinks").then(({ forwardLinkToOpener, subscribeToLinks }) => {
      if (isSubscribed) unsubscribe = subscribeToLinks(onLink);
      // Unit tests have no page that a link could have opened.
      if (globalThis.document) forwardLinkToOpener(initialLink);
    });
    return () => {
      isSubscribed = false;
      unsubscribe();
    };
  },
  createLinkObject: async (content) => {
    await recordLinkServiceCall("createLinkObject", content);
    return createLinkObject({
      generateShortUrl: async (properties, controlParameters) => {
        await recordLinkServiceCall("generateShortUrl", { properties, controlParameters });
        return { url: createShortLink(content.customMetadata) };
      },
      release: () => void recordLinkServiceCall("release", content.canonicalIdentifier),
    });
  },
  setIdentity: (userId) => void recordLinkServiceCall("setIdentity", userId),
  logout: () => void recordLinkServiceCall("logout"),
};

export const linkService = startUpSettings.isPhoneSimulated ? simulatedLinkService : webLinkService;
