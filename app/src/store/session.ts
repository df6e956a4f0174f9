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

/** Stored as long as the phone may still get the messages of a person before. The app may be closed meanwhile. */
const STALE_PUSH_TOKEN_KEY = "hasOldPushAddress";

const resetCallbacks = new Set<() => void>();

/** Calls back whenever what is known of a person has to be forgotten, for whoever holds such data outside the store. */
export const onUserDataReset = (callback: () => void): void => {
  resetCallbacks.add(callback);
};

/**
 * The one place through which sign-in, sign-out, staff login and a change of server pass. It keeps the store's client
 * that of its person and server, already when the dispatch returns, so that nothing is ever asked with an old token, and
 * it sees to it that one person's data never reaches the next. What a guest has loaded stays at the first sign-in.
 */
export const sessionMiddleware: Middleware<
  object,
  AppState,
  ThunkDispatch<AppState, unknown, UnknownAction>
> = ({ dispatch, getState }) => {
  let lastUserId: number | null = null;
  /** The last renewal of the phone's address. Only then a sign-in knows whether it has to try again. */
  let tokenRenewal = Promise.resolve();

  const renewPushToken = async () => {
    AsyncStorage.setItem(STALE_PUSH_TOKEN_KEY, "true").catch(crashReports.report);
    // There may be no network. The next sign-in has one.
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
      apolloCache.reset({ discardWatches: true });
      for (const callback of resetCallbacks) callback();
    }
    if (isSignOut) {
      linkService.logout();
      analyticsClient.reset();
    }
    if (isOtherUser || isSignOut) {
      // The server goes on sending this person's messages to the phone's old address.
      tokenRenewal = renewPushToken().catch(crashReports.report);
      if (previousState.facebook.accessToken) facebook.logOut().catch(crashReports.report);
      // Otherwise the next person's plan would credit the instructor whose link this one has opened.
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
