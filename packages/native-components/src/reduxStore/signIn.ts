import type { Store } from "@reduxjs/toolkit";
import type { NetworkState } from "./network";
import { actions, type UserState } from "./user";

type State = { network: NetworkState; user: UserState };

/** Identifies a session by its server and its token. */
export const getSessionKey = ({ network, user }: State): string => `${network.baseUrl} ${user.authToken}`;

type Token = { token: string; userId?: number | null };

let lastRequest = {};

/**
 * Signs the user in with the token from a response. Every request that returns a token has to use this function. It ignores the
 * response if the session has changed since the request, or if there was another sign-in request. So a late response never
 * replaces the current user. Resolves to whether the user was signed in.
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
