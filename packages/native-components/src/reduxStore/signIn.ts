import type { Store } from "@reduxjs/toolkit";
import type { NetworkState } from "./network";
import { actions, type UserState } from "./user";

type State = { network: NetworkState; user: UserState };

/** Whom the server takes the app for, and which server that is. */
export const getSessionKey = ({ network, user }: State): string => `${network.baseUrl} ${user.authToken}`;

type Token = { token: string; userId?: number | null };

let lastRequest = {};

/**
 * The one way in for every answer that brings a token. It signs the person in, unless the session that asked is over by
 * then or another sign-in was asked for since: a late answer never replaces anybody. Tells whether the person is in.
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
