import { permissions } from "../permissions";
import { settings } from "../settings";
import type { FacebookService } from "./types";

/**
 * Imports Facebook's library only when it is needed. A build without a `FACEBOOK_APP_ID` doesn't contain the library's native
 * code, so on an iPhone, even the import would fail.
 */
const loadFacebookSdk = () => import("react-native-fbsdk-next");

/**
 * Starts Facebook's SDK. Call this only when a member connects their account or signs out, so that Facebook learns nothing about
 * them before.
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
    // An iPhone remembers the account of an earlier login, even if that login wasn't completed in the app. It would reject any
    // other account until the old one is logged out.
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
