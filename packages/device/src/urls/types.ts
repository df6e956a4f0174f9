export type UrlOpener = {
  /** Whether the phone has a program for the address. */
  canOpen: (url: string) => Promise<boolean>;
  /**
   * Leaves the app for the address; on the web build the page itself goes there. Takes the web's addresses and
   * those that the app builds itself (a message, a call, a mail, the app's page of the phone's settings), and
   * fails for all others.
   */
  open: (url: string) => Promise<void>;
};
