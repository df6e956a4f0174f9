import type { Store } from "@reduxjs/toolkit";
import type { NetworkState } from "./network";
import { actions, type UserState } from "./user";

type State = { network: NetworkState; user: UserState };

/** Returns a string that identifies the current session. It changes when the server or the token changes. */
export const getSessionKey = ({ network, user }: State): string => `${network.baseUrl} ${user.authToken}`;

type Token = { token: string; userId?: number | null };

let lastRequest = {};

/**
 * Waits for a response that contains a token, and signs the user in with it. Every request that returns a token has to go through
 * this function. It ignores the response if the session has changed since the request, or if another sign-in request was sent
 * later. So a late response can never replace the current user. Resolves to true if the user was signed in.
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
