import { getSimulatedPhone } from "../simulator";
import { updateAddress } from "./pages";
import type { StoreVersionService } from "./types";

export const storeVersion: StoreVersionService = {
  updateAddress,
  check: async () => {
    const phone = await getSimulatedPhone("Store version");
    phone.record("storeVersion", "check");
    return { isNeeded: phone.answers.isNewerVersionInStore };
  },
};
