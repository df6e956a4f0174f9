import branch from "react-native-branch";
import { shareLink } from "./shareLink";
import type { LinkObject, LinkService } from "./types";

export type * from "./types";

export const linkService: LinkService = {
  subscribe: (onLink) => branch.subscribe(onLink),
  createLinkObject: async ({ canonicalIdentifier, title, contentDescription, customMetadata }) => {
    const object = await branch.createBranchUniversalObject(canonicalIdentifier, {
      title,
      contentDescription,
      contentMetadata: { customMetadata },
    });
    const generateShortUrl: LinkObject["generateShortUrl"] = (properties, controlParameters) =>
      object.generateShortUrl(properties, controlParameters);
    return {
      generateShortUrl,
      showShareSheet: async (options, properties, controlParameters) => {
        const { url } = await generateShortUrl(properties, controlParameters);
        await shareLink(options, url);
      },
      release: () => object.release(),
    };
  },
  setIdentity: (userId) => branch.setIdentity(userId),
  logout: () => branch.logout(),
};
