export type FacebookLogin = { isCancelled: boolean; grantedPermissions: string[] };

export type FacebookService = {
  /**
   * Asks the member to log in to Facebook and to grant the permissions; each may be refused. On an iPhone only a
   * member who has granted the phone's permission "tracking" before gets an access token.
   */
  logIn: (permissions: string[]) => Promise<FacebookLogin>;
  /** The token of the last login; null without one. A credential: keep it out of logs and plain storage. */
  getAccessToken: () => Promise<string | null>;
  logOut: () => Promise<void>;
};

/** What a member answers to the simulated login; "denied" logs in and keeps the friend list back. */
export type FacebookLoginChoice = "granted" | "denied" | "cancelled";
