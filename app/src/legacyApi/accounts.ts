import { analyticsClient, getInstallationId, linkService, permissions, platform } from "@quorvale/device";
import { reduxStore, type SignedInUser, signIn } from "@quorvale/native-components/src/reduxStore";
import { restClient } from "../restClient";
import { SOMETHING_WENT_WRONG } from "../restClient/request";
import { store } from "../store";
import { addPlanAndReferralCode, loadUser } from "../userLoading";

const { fetchUserSuccess } = reduxStore.user.actions;

/** Returns whether the app may show notifications. */
export const checkPush = async (): Promise<boolean> =>
  (await permissions.check("notifications")) === "granted";

export const saveDeviceInfo = async (): Promise<void> => {
  const [deviceid, pushAllowed] = await Promise.all([getInstallationId(), checkPush()]);
  await restClient.editUserInfo({ deviceid, devicePlatform: platform, pushAllowed });
};

/**
 * Loads the signed-in user. Then sends the phone's details to the server, without waiting for the response.
 */
export const setUserInfo = async (): Promise<void> => {
  console.warn("setUserInfo is deprecated and will be removed in a future version");
  await store.dispatch(loadUser());
  saveDeviceInfo().catch((error: unknown) =>
    console.warn(`The phone's details could not be saved: ${error}`),
  );
};

export const refreshUser = (): Promise<void> => {
  console.warn("refreshUser is deprecated and will be removed in a future version");
  return setUserInfo();
};

/**
 * Signs in with the token from a response. Throws an error if the session has ended or another sign-in has
 * started in the meantime.
 */
const signInWithToken = async (request: Promise<string>): Promise<void> => {
  const isSignedIn = await signIn(
    store,
    request.then((token) => ({ token })),
  );
  if (!isSignedIn) throw new Error(SOMETHING_WENT_WRONG);
};

export const login = async (number: string, code: string): Promise<true> => {
  await signInWithToken(restClient.login(number, code).then(({ body }) => body));
  await setUserInfo();
  analyticsClient.track("logged_in");
  return true;
};

type Profile = { firstname: string; lastname: string; image: string | null };

/** The account that was created last. Undefined once the server has verified its phone number. */
let unconfirmedAccount: (Profile & { email: string; token: string }) | undefined;

const findUnconfirmedAccount = () =>
  unconfirmedAccount?.token === store.getState().user.authToken ? unconfirmedAccount : undefined;

/**
 * Returns the email address of a new account whose phone number isn't verified yet. This address can't be
 * changed any more.
 */
export const getUnconfirmedEmail = (): string | undefined => findUnconfirmedAccount()?.email;

const updateProfileIfChanged = async (
  account: Profile,
  { firstname, lastname, image }: Profile,
): Promise<void> => {
  const isUnchanged =
    account.firstname === firstname && account.lastname === lastname && account.image === image;
  if (isUnchanged) return;
  await restClient.editUserInfo({ firstname, lastname, image });
  Object.assign(account, { firstname, lastname, image });
};

/**
 * Creates an account, signs in, and verifies the phone number. If only the verification fails, the next call
 * updates this account instead of creating another one.
 */
export const register = async (
  email: string,
  firstname: string,
  lastname: string,
  number: string,
  code: string,
  image: string | null,
): Promise<true> => {
  const profile = { firstname, lastname, image };
  const account = findUnconfirmedAccount();
  if (account) {
    await updateProfileIfChanged(account, profile);
  } else {
    const request = restClient.register(email, firstname, lastname, null, image);
    await signInWithToken(request);
    unconfirmedAccount = { ...profile, email, token: await request };
  }
  await restClient.phoneVerification(number, code);
  unconfirmedAccount = undefined;
  await setUserInfo();
  return true;
};

/** Reloads the user and returns true. Returns false if nobody is signed in. */
export const userLoggedIn = async (): Promise<boolean> => {
  if (!store.getState().user.authToken) return false;
  await setUserInfo();
  return true;
};

export const logout = async (): Promise<true> => {
  store.dispatch(reduxStore.logout.actions.logout());
  return true;
};

/** Returns the user from the store. Adds their plan and referral code to the store first. */
export const getUserInfo = async (): Promise<SignedInUser | null> => {
  console.warn("getUserInfo is deprecated and will be removed in an upcoming release");
  const { user } = store.getState().user;
  if (!user) return null;
  const completeUser = addPlanAndReferralCode(user);
  // The record has no id until the user has loaded. It may already contain a few other fields.
  if (completeUser.id == null) return completeUser;
  store.dispatch(fetchUserSuccess(completeUser));
  linkService.setIdentity(String(completeUser.id));
  return completeUser;
};

type EditableFields = {
  firstname: string;
  lastname: string;
  isPrivate: boolean | null;
  image: string | null;
};

export const editUserInfo = async ({
  firstname,
  lastname,
  isPrivate,
  image,
}: EditableFields): Promise<SignedInUser | null> => {
  await restClient.editUserInfo({ firstname, lastname, isPrivate, image });
  await refreshUser();
  return getUserInfo();
};
