export type UrlOpener = {
  /** Returns whether the phone has an app for the URL. */
  canOpen: (url: string) => Promise<boolean>;
  /**
   * Opens the URL outside of the app. On the web site, the URL opens in the same tab, in place of the app. Accepts web pages and
   * the URLs that the app creates itself: for a text message, a call, an e-mail, or the app's page in the phone's settings. Fails
   * for all others.
   */
  open: (url: string) => Promise<void>;
};
