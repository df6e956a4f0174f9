import { getSessionKey } from "@quorvale/native-components/src/reduxStore";
import { store } from ".";
import { expireSession } from "./expireSession";
import { hasKeptChoices, parseOwner } from "./protectedStorage";

/** What the storage of the store's record calls it. */
const RECORD_KEY = "persist:root";

/** Signs a browser's tab out with the others of the same person. Staff may act as a member in one of them. */
export const syncSignOutAcrossTabs = (): void =>
  window.addEventListener("storage", ({ key, newValue, oldValue, storageArea }) => {
    if (key !== RECORD_KEY || parseOwner(newValue) !== "guest") return;
    const state = store.getState();
    if (parseOwner(oldValue) !== String(state.user.authorizedUserId)) return;
    if (parseOwner(storageArea?.getItem(RECORD_KEY) ?? null) !== "guest") {
      // This tab slept meanwhile, and somebody has signed in again. A sign-out would end that session, too.
      window.location.reload();
    } else {
      // Whoever chose to leave the other tab leaves no more behind in this one.
      store.dispatch(expireSession(getSessionKey(state), hasKeptChoices(newValue)));
    }
  });
