import type { Store } from "@reduxjs/toolkit";
import type { RootState } from ".";
import { actions } from "./user";

/** Whom the server takes the app for, and which server that is. */
export const getSession = ({ network, user }: Pick<RootState, "network" | "user">): string =>
  `${network.baseUrl} ${user.authToken}`;

type Token = { token: string; userId?: number | null };

let lastRequest = {};

/**
 * The one way in for every answer that brings a token. It signs the person in, unless the session that asked is over by
 * then or another sign-in was asked for since: a late answer never replaces anybody. Tells whether the person is in.
 */
export const signIn = async (
  { dispatch, getState }: Pick<Store<Pick<RootState, "network" | "user">>, "dispatch" | "getState">,
  request: Promise<Token | null>,
): Promise<boolean> => {
  const session = getSession(getState());
  const thisRequest = {};
  lastRequest = thisRequest;
  const answer = await request;
  if (!answer || thisRequest !== lastRequest || getSession(getState()) !== session) return false;
  dispatch(actions.setAuthToken(answer));
  return true;
};
