export type OpenUrlOptions = {
  /**
   * Whether the web site opens a web page in its own tab, where the page replaces the app. Only use this for
   * pages that lead back to the site, that belong to it, or that phones open in another app.
   */
  opensInSameTab?: boolean;
};

export type UrlOpener = {
  /** Returns whether the phone has an app for the URL. */
  canOpen: (url: string) => Promise<boolean>;
  /**
   * Opens the URL outside of the app. The web site opens web pages in a new tab, so that it keeps its forms
   * and videos. Browsers only allow that directly in a press handler, not after an `await`.
   *
   * Only web pages, text messages, calls, e-mails and the phone's settings are allowed. Fails for all other
   * URLs.
   */
  open: (url: string, options?: OpenUrlOptions) => Promise<void>;
};
