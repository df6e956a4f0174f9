import { getSimulatedPhone } from "../simulator";
import type { StoreVersionService } from "./types";

export const storeVersion: StoreVersionService = {
  check: async () => {
    const phone = await getSimulatedPhone("Store version");
    phone.record("storeVersion", "check");
    return { isNeeded: phone.answers.isNewerVersionInStore };
  },
};
