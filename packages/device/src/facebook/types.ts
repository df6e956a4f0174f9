export type FacebookLogin = { isCancelled: boolean; grantedPermissions: string[] };

export type FacebookService = {
  /**
   * Asks the member to log in to Facebook and to grant the permissions, each of which they can deny. On an iPhone, the login only
   * gives an access token if the member has granted the phone's "tracking" permission before.
   */
  logIn: (permissions: string[]) => Promise<FacebookLogin>;
  /**
   * Returns the access token of the last login, or null. The token is a credential: keep it out of logs and unencrypted storage.
   */
  getAccessToken: () => Promise<string | null>;
  logOut: () => Promise<void>;
};

/** The member's choice in the simulated login. "denied" logs in without sharing the friend list. */
export type FacebookLoginChoice = "granted" | "denied" | "cancelled";
