import { getSessionKey } from "@quorvale/native-components/src/reduxStore";
import { store } from ".";
import { expireSession } from "./expireSession";
import { hasKeptUserSettings, parseRecordOwner } from "./protectedStorage";

/** The key of the store's record in the browser's storage. */
const RECORD_KEY = "persist:root";

/**
 * Signs the user out in this tab when they sign out in another tab. Tabs with a different user aren't
 * affected, for example if staff act as a member.
 */
export const syncSignOutAcrossTabs = (): void =>
  window.addEventListener("storage", ({ key, newValue, oldValue, storageArea }) => {
    if (key !== RECORD_KEY || parseRecordOwner(newValue) !== "guest") return;
    const state = store.getState();
    if (parseRecordOwner(oldValue) !== String(state.user.authorizedUserId)) return;
    if (parseRecordOwner(storageArea?.getItem(RECORD_KEY) ?? null) !== "guest") {
      // The user has already signed in again in another tab. Reload the page, because a sign-out here would
      // end the new session.
      window.location.reload();
    } else {
      // Keep the user's settings only if the other tab has kept them.
      store.dispatch(expireSession(getSessionKey(state), hasKeptUserSettings(newValue)));
    }
  });
