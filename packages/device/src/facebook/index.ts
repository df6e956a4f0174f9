import { permissions } from "../permissions";
import { settings } from "../settings";
import type { FacebookService } from "./types";

/** A build without the key has no native part of the library, and an iPhone couldn't even load the rest of it. */
const loadLibrary = () => import("react-native-fbsdk-next");

/** Facebook hears of a member only when they connect or sign out. */
const initializeSdk = async () => {
  const library = await loadLibrary();
  library.Settings.setAppID(settings.FACEBOOK_APP_ID);
  library.Settings.setClientToken(settings.FACEBOOK_CLIENT_TOKEN);
  library.Settings.initializeSDK();
  return library;
};

export const facebook: FacebookService = {
  logIn: async (requestedPermissions) => {
    if (!settings.FACEBOOK_APP_ID) throw new Error("Facebook needs the setting FACEBOOK_APP_ID");
    const { LoginManager, Settings } = await initializeSdk();
    await Settings.setAdvertiserTrackingEnabled((await permissions.check("tracking")) === "granted");
    // An iPhone keeps the account of a login that wasn't finished here, and refuses any other.
    LoginManager.logOut();
    const { isCancelled, grantedPermissions = [] } =
      await LoginManager.logInWithPermissions(requestedPermissions);
    return { isCancelled, grantedPermissions };
  },
  getAccessToken: async () => {
    if (!settings.FACEBOOK_APP_ID) return null;
    const { AccessToken } = await loadLibrary();
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  logOut: async () => {
    if (!settings.FACEBOOK_APP_ID) return;
    const { LoginManager } = await initializeSdk();
    LoginManager.logOut();
  },
};
