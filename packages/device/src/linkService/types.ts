/** What a link carries. It comes from outside, so whoever opens it looks before it uses anything. */
export type LinkData = { "+clicked_branch_link"?: unknown; route?: unknown; payload?: unknown };

export type OpenedLink = { error?: string | null; params?: LinkData; uri?: string };

export type LinkContent = {
  canonicalIdentifier: string;
  title: string;
  contentDescription: string;
  /** Comes back under the same names when one of the object's links is opened. */
  customMetadata: Record<string, string>;
};

export type LinkProperties = { feature: string; tags: string[] };

/** Where the link leads on a computer, or where the app is missing. */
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
   * Calls back for every link that is opened until the returned function is called. The link that opened the app
   * waits for the first subscriber.
   */
  subscribe: (onLink: (link: OpenedLink) => void) => () => void;
  createLinkObject: (content: LinkContent) => Promise<LinkObject>;
  setIdentity: (userId: string) => void;
  /** Forgets the identity. */
  logout: () => void;
};
