import { settings } from "@quorvale/device";
import type { NetworkState } from "@quorvale/native-components/src/reduxStore";
import type { PersistedState } from "redux-persist";

type StoredState = PersistedState & { network?: NetworkState };

/**
 * Leaves the stored server out unless staff chose it, so that a new build's own counts. Older records don't tell: theirs
 * was chosen where the build lets staff choose.
 */
export const discardUnchosenServer = async (storedState: PersistedState): Promise<PersistedState> => {
  if (!storedState) return storedState;
  const { network, ...otherSlices }: StoredState = storedState;
  const isChosen = network?.isChosen ?? settings.SHOW_ENVIRONMENT_PICKER === "true";
  const restored: StoredState =
    network && isChosen ? { ...otherSlices, network: { ...network, isChosen } } : otherSlices;
  return restored;
};
