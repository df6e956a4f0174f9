import { analyticsClient, crashReports, facebook, linkService, pushMessaging } from "@quorvale/device";
import { REFERRED_INSTRUCTOR_KEY } from "@quorvale/native-components/src/constants";
import { apolloCache } from "@quorvale/native-components/src/graphql";
import { getSessionKey, reduxStore } from "@quorvale/native-components/src/reduxStore";
import AsyncStorage from "@react-native-async-storage/async-storage";
import type { Middleware, ThunkDispatch, UnknownAction } from "@reduxjs/toolkit";
import { setClient, setFirebaseToken } from "./apolloClient";
import { createClient } from "./createClient";
import { expireSession } from "./expireSession";
import type { AppState } from "./reducer";

/**
 * The storage key of a flag. It is set while the phone still has the push token of a previous user. The flag
 * is stored, because the app may close before it has replaced this token.
 */
const STALE_PUSH_TOKEN_KEY = "hasOldPushAddress";

const resetCallbacks = new Set<() => void>();

/**
 * Registers a callback that deletes a user's data. Modules that keep such data outside of the store need one.
 */
export const onUserDataReset = (callback: () => void): void => {
  resetCallbacks.add(callback);
};

/**
 * Reacts to a sign-in, a sign-out, staff who sign in as a member, and a change of the server.
 *
 * It replaces the API client before the dispatch returns, so that no request uses an old token. It also
 * deletes all data of the previous user. Guests who sign in keep the data that they have already loaded.
 */
export const sessionMiddleware: Middleware<
  object,
  AppState,
  ThunkDispatch<AppState, unknown, UnknownAction>
> = ({ dispatch, getState }) => {
  let lastUserId: number | null = null;
  /**
   * The latest attempt to replace the push token. The next sign-in waits for it, and tries again if it has
   * failed.
   */
  let tokenRenewal = Promise.resolve();

  const renewPushToken = async () => {
    AsyncStorage.setItem(STALE_PUSH_TOKEN_KEY, "true").catch(crashReports.report);
    // This fails without a network. The next sign-in then tries again.
    const token = await pushMessaging.renewToken().catch(() => null);
    if (token === null) return;
    dispatch(setFirebaseToken(token));
    await AsyncStorage.removeItem(STALE_PUSH_TOKEN_KEY);
  };
  const retryPushTokenRenewal = async () => {
    if (await AsyncStorage.getItem(STALE_PUSH_TOKEN_KEY)) await renewPushToken();
  };

  return (next) => (action) => {
    const previousState = getState();
    const result = next(action);
    const { apolloClient, network, user } = getState();
    const { client, firebaseToken } = apolloClient;

    const userId = user.authorizedUserId ?? null;
    const isOtherUser = userId !== null && lastUserId !== null && userId !== lastUserId;
    const isSignOut = reduxStore.logout.actions.logout.match(action);
    const hasServerChanged = network.baseUrl !== previousState.network.baseUrl;
    const hasSessionEnded = isOtherUser || isSignOut || hasServerChanged;
    lastUserId = isSignOut ? null : (userId ?? lastUserId);

    if (hasSessionEnded) {
      client?.stop();
      void apolloCache.reset({ discardWatches: true });
      for (const callback of resetCallbacks) callback();
    }
    if (isSignOut) {
      linkService.logout();
      analyticsClient.reset();
    }
    if (isOtherUser || isSignOut) {
      // Get a new push token, because the server continues to send the previous user's messages to the old
      // one.
      tokenRenewal = renewPushToken().catch(crashReports.report);
      if (previousState.facebook.accessToken) facebook.logOut().catch(crashReports.report);
      // Forget the instructor whose link the previous user has opened. Otherwise, this instructor would get
      // the credit for the next user's plan.
      AsyncStorage.removeItem(REFERRED_INSTRUCTOR_KEY).catch(crashReports.report);
    } else if (!previousState.user.authToken && user.authToken) {
      tokenRenewal = tokenRenewal.then(retryPushTokenRenewal).catch(crashReports.report);
    }
    const isClientOutdated =
      hasSessionEnded ||
      user.authToken !== previousState.user.authToken ||
      firebaseToken !== previousState.apolloClient.firebaseToken;
    if (isClientOutdated && firebaseToken !== null) {
      const sessionKey = getSessionKey({ network, user });
      const newClient = createClient({
        authToken: user.authToken,
        baseUrl: network.baseUrl,
        firebaseToken,
        onUnauthorized: () => dispatch(expireSession(sessionKey)),
      });
      dispatch(setClient({ client: newClient }));
      client?.close();
    }
    if (isOtherUser) {
      dispatch(reduxStore.facebook.actions.setFacebookToken(null));
      dispatch(reduxStore.user.actions.clearCalendarId());
    }
    return result;
  };
};
