import type { Store } from "@reduxjs/toolkit";
import { logout } from "./logout";
import { actions, type NetworkState } from "./network";

/**
 * Signs the user out and switches to another server. The new server must never receive the token of the
 * previous one.
 */
export const switchServer = (
  { dispatch, getState }: Pick<Store<{ network: NetworkState }>, "dispatch" | "getState">,
  baseUrl: string,
): void => {
  if (getState().network.baseUrl === baseUrl) return;
  // `logout` has to come first, because it resets the server to the build's default one.
  dispatch(logout());
  dispatch(actions.setBaseUrl(baseUrl));
};
