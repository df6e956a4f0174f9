import { getSimulatedPhone } from "../simulator";
import { updateUrl } from "./storeUrls";
import type { StoreVersionService } from "./types";

export const storeVersion: StoreVersionService = {
  updateUrl,
  check: async () => {
    const phone = await getSimulatedPhone("Store version");
    phone.record("storeVersion", "check");
    return { isUpdateNeeded: phone.state.isNewerVersionInStore };
  },
};
