import { getSessionKey, reduxStore } from "@quorvale/native-components/src/reduxStore";
import { promptLoginAgain } from "@quorvale/native-components/src/utilities/navigation";
import type { ThunkAction, UnknownAction } from "@reduxjs/toolkit";
import type { AppState } from "./reducer";

/**
 * Ends a session whose token the server no longer accepts. This does nothing if another session has started
 * in the meantime.
 *
 * By default, the app keeps the current server and the user's settings for the next sign-in. `keepsServer` is
 * false if the user has signed out in another tab of the browser.
 */
export const expireSession =
  (sessionKey: string, keepsServer = true): ThunkAction<void, AppState, unknown, UnknownAction> =>
  (dispatch, getState) => {
    const state = getState();
    if (!state.user.authToken || getSessionKey(state) !== sessionKey) return;
    dispatch(reduxStore.logout.actions.logout({ keepsServer }));
    // Delay the prompt to update the app until the next start. On Android, it would close the alert that
    // `promptLoginAgain` shows.
    dispatch(reduxStore.explore.actions.setHasSeenUpgradeModal({ hasSeenUpgradeModal: true }));
    promptLoginAgain();
  };
