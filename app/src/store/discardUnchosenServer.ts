import { settings } from "@quorvale/device";
import type { NetworkState } from "@quorvale/native-components/src/reduxStore";
import type { PersistedState } from "redux-persist";

type StoredState = PersistedState & { network?: NetworkState };

/**
 * Removes the stored server from the restored state, unless staff have chosen this server. Otherwise, a new
 * build would still use the server of the previous build.
 *
 * Older versions of the app didn't store `isChosen`. Their server counts as chosen if this build lets staff
 * choose one.
 */
export const discardUnchosenServer = async (storedState: PersistedState): Promise<PersistedState> => {
  if (!storedState) return storedState;
  const { network, ...otherSlices }: StoredState = storedState;
  const isChosen = network?.isChosen ?? settings.SHOW_ENVIRONMENT_PICKER === "true";
  const restored: StoredState =
    network && isChosen ? { ...otherSlices, network: { ...network, isChosen } } : otherSlices;
  return restored;
};
