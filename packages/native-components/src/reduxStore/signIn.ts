import type { Store } from "@reduxjs/toolkit";
import type { NetworkState } from "./network";
import { actions, type UserState } from "./user";

type State = { network: NetworkState; user: UserState };

/** Returns a string that identifies the current session. It changes when the server or the token changes. */
export const getSessionKey = ({ network, user }: State): string => `${network.baseUrl} ${user.authToken}`;

type Token = { token: string; userId?: number | null };

let lastRequest = {};

/**
 * Signs the user in with the token from a response. Use it for every request that returns a token. It ignores
 * the response if the session has changed in the meantime, or if a newer sign-in request was sent. So a late
 * response can't replace the current user. Resolves to true if the user was signed in.
 */
export const signIn = async (
  { dispatch, getState }: Pick<Store<State>, "dispatch" | "getState">,
  request: Promise<Token | null>,
): Promise<boolean> => {
  const sessionKey = getSessionKey(getState());
  const thisRequest = {};
  lastRequest = thisRequest;
  const response = await request;
  if (!response || thisRequest !== lastRequest || getSessionKey(getState()) !== sessionKey) return false;
  dispatch(actions.setAuthToken(response));
  return true;
};
