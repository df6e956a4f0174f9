export type FacebookLogin = { isCancelled: boolean; grantedPermissions: string[] };

export type FacebookService = {
  /**
   * Lets the member log in to Facebook, and grant or deny each permission. On an iPhone, request the phone's
   * "tracking" permission first. If the member denies it, the login gives no access token.
   */
  logIn: (permissions: string[]) => Promise<FacebookLogin>;
  /**
   * Returns the access token of the last login, or null. The token is a credential: keep it out of logs and
   * unencrypted storage.
   */
  getAccessToken: () => Promise<string | null>;
  logOut: () => Promise<void>;
};

/** The member's choice in the simulated login. "denied" logs in without sharing the friend list. */
export type FacebookLoginChoice = "granted" | "denied" | "cancelled";
