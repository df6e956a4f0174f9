import { AccessToken, LoginManager, Settings } from "react-native-fbsdk-next";
import { settings } from "../settings";
import type { FacebookService } from "./types";

export type { FacebookLogin, FacebookService } from "./types";

/** Facebook hears of the app only when a member connects or signs out. */
const initialize = () => {
  Settings.setAppID(settings.FACEBOOK_APP_ID);
  Settings.setClientToken(settings.FACEBOOK_CLIENT_TOKEN);
  Settings.initializeSDK();
};

export const facebook: FacebookService = {
  logIn: async (permissions) => {
    if (!settings.FACEBOOK_APP_ID) throw new Error("Facebook needs the setting FACEBOOK_APP_ID");
    initialize();
    const { isCancelled, grantedPermissions = [] } = await LoginManager.logInWithPermissions(permissions);
    return { isCancelled, grantedPermissions };
  },
  getAccessToken: async () => {
    if (!settings.FACEBOOK_APP_ID) return null;
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  logOut: async () => {
    if (!settings.FACEBOOK_APP_ID) return;
    initialize();
    LoginManager.logOut();
  },
};
