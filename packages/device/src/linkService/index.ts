import branch from "react-native-branch";
import { settings } from "../settings";
import { createLinkObject, webLinkService } from "./linkObjects";
import type { LinkService } from "./types";

export type * from "./types";

const branchLinkService: LinkService = {
  subscribe: (onLink) => branch.subscribe(onLink),
  createLinkObject: async ({ canonicalIdentifier, title, contentDescription, customMetadata }) => {
    const object = await branch.createBranchUniversalObject(canonicalIdentifier, {
      title,
      contentDescription,
      contentMetadata: { customMetadata },
    });
    return createLinkObject({
      generateShortUrl: (properties, controlParameters) =>
        object.generateShortUrl(properties, controlParameters),
      release: () => object.release(),
    });
  },
  setIdentity: (userId) => branch.setIdentity(userId),
  logout: () => branch.logout(),
};

/**
 * The link service. Without a `BRANCH_KEY`, the native service never starts, and calling it would crash the
 * app.
 */
export const linkService: LinkService = settings.BRANCH_KEY ? branchLinkService : webLinkService;
