import { permissions } from "../permissions";
import { settings } from "../settings";
import type { FacebookService } from "./types";

/**
 * Imports Facebook's library only when it is needed. Without a `FACEBOOK_APP_ID`, the build lacks the
 * library's native code, and the import fails on an iPhone.
 */
const loadFacebookSdk = () => import("react-native-fbsdk-next");

/**
 * Starts Facebook's SDK. Call this only when a member connects their account or signs out, so that Facebook
 * learns nothing about them before.
 */
const initializeFacebookSdk = async () => {
  const library = await loadFacebookSdk();
  library.Settings.setAppID(settings.FACEBOOK_APP_ID);
  library.Settings.setClientToken(settings.FACEBOOK_CLIENT_TOKEN);
  library.Settings.initializeSDK();
  return library;
};

export const facebook: FacebookService = {
  logIn: async (requestedPermissions) => {
    if (!settings.FACEBOOK_APP_ID) throw new Error("Facebook requires the setting FACEBOOK_APP_ID");
    const { LoginManager, Settings } = await initializeFacebookSdk();
    await Settings.setAdvertiserTrackingEnabled((await permissions.check("tracking")) === "granted");
    // Log out of the previous account, which an iPhone remembers. Otherwise, the member couldn't log in with
    // a different one.
    LoginManager.logOut();
    const { isCancelled, grantedPermissions = [] } =
      await LoginManager.logInWithPermissions(requestedPermissions);
    return { isCancelled, grantedPermissions };
  },
  getAccessToken: async () => {
    if (!settings.FACEBOOK_APP_ID) return null;
    const { AccessToken } = await loadFacebookSdk();
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  logOut: async () => {
    if (!settings.FACEBOOK_APP_ID) return;
    const { LoginManager } = await initializeFacebookSdk();
    LoginManager.logOut();
  },
};
