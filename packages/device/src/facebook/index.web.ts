import { getSimulatedPhone } from "../simulator";
import { promptUser } from "../simulator/promptUser";
import type { FacebookLoginChoice, FacebookService } from "./types";

const recordAndGetPhone = async (call: string, input?: unknown) => {
  const phone = await getSimulatedPhone("Facebook");
  phone.record("facebook", call, input);
  return phone;
};

const promptFacebookLogin = () =>
  promptUser<FacebookLoginChoice>(
    {
      title: "Log in with Facebook",
      message: "Quorvale asks for your name, your picture and your friend list.",
    },
    { Continue: "granted", "Continue without friend list": "denied", Cancel: "cancelled" },
  );

export const facebook: FacebookService = {
  logIn: async (permissions) => {
    const { state } = await recordAndGetPhone("logIn", permissions);
    const choice = state.facebook === "ask" ? await promptFacebookLogin() : state.facebook;
    if (choice === "cancelled") return { isCancelled: true, grantedPermissions: [] };
    state.facebookToken = "sandbox-facebook-token";
    // Facebook always grants the public profile. The user can deny the other permissions.
    const grantedPermissions =
      choice === "granted"
        ? permissions
        : permissions.filter((permission) => permission === "public_profile");
    return { isCancelled: false, grantedPermissions };
  },
  getAccessToken: async () => (await recordAndGetPhone("getAccessToken")).state.facebookToken,
  logOut: async () => {
    const { state } = await recordAndGetPhone("logOut");
    state.facebookToken = null;
  },
};
