import type { Store } from "@reduxjs/toolkit";
import { logout } from "./logout";
import { actions, type NetworkState } from "./network";

/** Goes on as a guest of another server, which never gets to see the token of the one before. */
export const switchServer = (
  { dispatch, getState }: Pick<Store<{ network: NetworkState }>, "dispatch" | "getState">,
  baseUrl: string,
): void => {
  if (getState().network.baseUrl === baseUrl) return;
  // It returns to the build's own server, so it comes first.
  dispatch(logout());
  dispatch(actions.setBaseUrl(baseUrl));
};
