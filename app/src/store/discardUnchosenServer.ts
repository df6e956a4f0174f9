import { settings } from "@quorvale/device";
import type { NetworkState } from "@quorvale/native-components/src/reduxStore";
import type { PersistedState } from "redux-persist";

type StoredState = PersistedState & { network?: NetworkState };

/**
 * Removes the stored server from the restored state unless staff have chosen it. A new build then uses its own server.
 *
 * Records of older versions don't contain `isChosen`. Their server counts as chosen if staff can choose one in this build.
 */
export const discardUnchosenServer = async (storedState: PersistedState): Promise<PersistedState> => {
  if (!storedState) return storedState;
  const { network, ...otherSlices }: StoredState = storedState;
  const isChosen = network?.isChosen ?? settings.SHOW_ENVIRONMENT_PICKER === "true";
  const restored: StoredState =
    network && isChosen ? { ...otherSlices, network: { ...network, isChosen } } : otherSlices;
  return restored;
};
