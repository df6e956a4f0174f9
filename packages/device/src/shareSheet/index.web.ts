import { getSimulatedPhone } from "../simulator";
import type { ShareSheetService } from "./types";

export const shareSheet: ShareSheetService = {
  open: async (text) => {
    const phone = await getSimulatedPhone("Share sheet");
    phone.record("shareSheet", "open", text);
    const { showShareSheet } = await import("./ShareSheet");
    await showShareSheet(text);
  },
};
