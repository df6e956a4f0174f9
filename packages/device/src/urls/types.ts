export type UrlOpener = {
  /** Returns whether the phone has an app for the URL. */
  canOpen: (url: string) => Promise<boolean>;
  /**
   * Opens the URL outside of the app. On the web site, the page itself goes to the URL. Accepts web URLs and those that the app
   * creates itself (a text message, a call, an e-mail, the app's page in the phone's settings), and fails for all others.
   */
  open: (url: string) => Promise<void>;
};
