/** A link's data. It comes from outside the app, so check it before using it. */
export type LinkData = { "+clicked_branch_link"?: unknown; route?: unknown; payload?: unknown };

export type OpenedLink = { error?: string | null; params?: LinkData; uri?: string };

export type LinkContent = {
  canonicalIdentifier: string;
  title: string;
  contentDescription: string;
  /** Data that the app receives again when somebody opens the link. */
  customMetadata: Record<string, string>;
};

export type LinkProperties = { feature: string; tags: string[] };

/** The URLs that the link opens on a computer, or on a phone without the app. */
export type LinkControlParameters = { $desktop_url?: string; $fallback_url?: string };

export type LinkShareOptions = { messageHeader: string; messageBody?: string; emailSubject: string };

export type LinkObject = {
  generateShortUrl: (
    properties: LinkProperties,
    controlParameters?: LinkControlParameters,
  ) => Promise<{ url?: string }>;
  showShareSheet: (
    options: LinkShareOptions,
    properties: LinkProperties,
    controlParameters?: LinkControlParameters,
  ) => Promise<void>;
  release: () => void;
};

export type LinkService = {
  /**
   * Calls `onLink` for every opened link, until the returned function is called. The first subscriber also
   * receives the link that opened the app.
   */
  subscribe: (onLink: (link: OpenedLink) => void) => () => void;
  createLinkObject: (content: LinkContent) => Promise<LinkObject>;
  setIdentity: (userId: string) => void;
  /** Clears the identity that `setIdentity` has set. */
  logout: () => void;
};
