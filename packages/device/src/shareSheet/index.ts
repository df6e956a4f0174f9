import { Share } from "react-native";
import { waitForModalsToClose } from "../modals";
import type { ShareSheetService } from "./types";

/**
 * Maximum time to wait for the share sheet. An iPhone doesn't always report that the sheet has closed, for
 * example if the user chooses an app and then cancels.
 */
const TIMEOUT_MS = 2000;

export const shareSheet: ShareSheetService = {
  open: async ({ title, subject, message }) => {
    await waitForModalsToClose();
    // Android reads the subject from the first argument's `title`, and iOS from the options.
    const sheet = Share.share({ title: subject, message }, { dialogTitle: title, subject });
    await Promise.race([sheet, new Promise((resolve) => setTimeout(resolve, TIMEOUT_MS))]);
  },
};
