import { apolloCache } from "@quorvale/native-components/src/graphql";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { Middleware } from "@reduxjs/toolkit";
import { setClient } from "./apolloClient";
import { createClient } from "./createClient";
import type { AppState } from "./reducer";

const forgetters = new Set<() => void>();

/** Calls back whenever what is known of a person has to be forgotten, for whoever holds such data outside the store. */
export const onForget = (forget: () => void): void => {
  forgetters.add(forget);
};

/**
 * The one place through which sign-in, sign-out, staff login and a change of server pass. It keeps the store's client
 * that of its person and server, already when the dispatch returns, so that nothing is ever asked with an old token, and
 * it sees to it that one person's data never reaches the next. What a guest has loaded stays at the first sign-in.
 */
export const sessionMiddleware: Middleware<object, AppState> = ({ dispatch, getState }) => {
  let lastUserId: number | null = null;

  return (next) => (action) => {
    const before = getState();
    const result = next(action);
    const { apolloClient, network, user } = getState();
    const { client, firebaseToken } = apolloClient;

    const userId = user.authorizedUserId ?? null;
    const isOtherPerson = userId !== null && lastUserId !== null && userId !== lastUserId;
    const isSignOut = reduxStore.logout.actions.logout.match(action);
    const isOtherServer = network.baseUrl !== before.network.baseUrl;
    const hasEnded = isOtherPerson || isSignOut || isOtherServer;
    lastUserId = isSignOut ? null : (userId ?? lastUserId);

    if (hasEnded) {
      client?.stop();
      apolloCache.reset({ discardWatches: true });
      for (const forget of forgetters) forget();
    }
    const isOutdated =
      hasEnded ||
      user.authToken !== before.user.authToken ||
      firebaseToken !== before.apolloClient.firebaseToken;
    if (isOutdated && firebaseToken !== null) {
      const { authToken } = user;
      dispatch(setClient({ client: createClient({ authToken, baseUrl: network.baseUrl, firebaseToken }) }));
      client?.close();
    }
    if (isOtherPerson) dispatch(reduxStore.facebook.actions.setFacebookToken(null));
    return result;
  };
};
