import { getSessionKey, reduxStore } from "@quorvale/native-components/src/reduxStore";
import { promptLoginAgain } from "@quorvale/native-components/src/utilities/navigation";
import type { ThunkAction, UnknownAction } from "@reduxjs/toolkit";
import type { AppState } from "./reducer";

/**
 * Ends the session to which a request belonged, because the server no longer accepts its token. This does nothing for guests, or
 * if another session has started in the meantime.
 *
 * By default, the app keeps the current server and the user's settings for the next sign-in. `keepsServer` is false if the
 * session ends because the user has chosen to sign out in another tab of the browser.
 */
export const expireSession =
  (sessionKey: string, keepsServer = true): ThunkAction<void, AppState, unknown, UnknownAction> =>
  (dispatch, getState) => {
    const state = getState();
    if (!state.user.authToken || getSessionKey(state) !== sessionKey) return;
    dispatch(reduxStore.logout.actions.logout({ keepsServer }));
    // On Android, the prompt to update the app would close the alert that `promptLoginAgain` shows. Marking the prompt as seen delays
    // it until the next start of the app.
    dispatch(reduxStore.explore.actions.setHasSeenUpgradeModal({ hasSeenUpgradeModal: true }));
    promptLoginAgain();
  };
