export type UrlOpener = {
  /** Returns whether the phone has an app for the URL. */
  canOpen: (url: string) => Promise<boolean>;
  /**
   * Opens the URL outside of the app. On the web site, the URL replaces the app in the same tab. Only web
   * pages, text messages, calls, e-mails and the phone's settings are allowed. Fails for all other URLs.
   */
  open: (url: string) => Promise<void>;
};
