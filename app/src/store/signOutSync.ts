import { getSessionKey } from "@quorvale/native-components/src/reduxStore";
import { store } from ".";
import { expireSession } from "./expireSession";
import { hasKeptUserSettings, parseRecordOwner } from "./protectedStorage";

/** The key of the store's record in the browser's storage. */
const RECORD_KEY = "persist:root";

/**
 * Signs the user out in this tab when they sign out in another one. A tab in which staff act as a member isn't affected, because
 * it has a different user.
 */
export const syncSignOutAcrossTabs = (): void =>
  window.addEventListener("storage", ({ key, newValue, oldValue, storageArea }) => {
    if (key !== RECORD_KEY || parseRecordOwner(newValue) !== "guest") return;
    const state = store.getState();
    if (parseRecordOwner(oldValue) !== String(state.user.authorizedUserId)) return;
    if (parseRecordOwner(storageArea?.getItem(RECORD_KEY) ?? null) !== "guest") {
      // Someone has signed in again while the browser had suspended this tab. A sign-out would end the new session, too.
      window.location.reload();
    } else {
      // If the user chose to sign out in the other tab, this tab doesn't keep their settings either.
      store.dispatch(expireSession(getSessionKey(state), hasKeptUserSettings(newValue)));
    }
  });
