import { getSessionKey, reduxStore } from "@quorvale/native-components/src/reduxStore";
import { promptLogin } from "@quorvale/native-components/src/utilities/navigation";
import type { ThunkAction, UnknownAction } from "@reduxjs/toolkit";
import type { AppState } from "./reducer";

/**
 * Ends the session that a request belonged to, because the server no longer takes its token. A guest has nothing to lose,
 * and a late refusal says nothing about the session that has begun since. Whoever chose to leave, in another tab of the
 * browser, doesn't keep the server and their choices.
 */
export const expireSession =
  (sessionKey: string, keepsServer = true): ThunkAction<void, AppState, unknown, UnknownAction> =>
  (dispatch, getState) => {
    const state = getState();
    if (!state.user.authToken || getSessionKey(state) !== sessionKey) return;
    dispatch(reduxStore.logout.actions.logout({ keepsServer }));
    // On Android the offer of an update would close what follows. It waits for the next start.
    dispatch(reduxStore.explore.actions.setHasSeenUpgradeModal({ hasSeenUpgradeModal: true }));
    promptLogin();
  };
