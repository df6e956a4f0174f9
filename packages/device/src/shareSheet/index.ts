import { Share } from "react-native";
import { waitForModalsToClose } from "../modals";
import type { ShareSheetService } from "./types";

export const shareSheet: ShareSheetService = {
  open: async ({ title, subject, message }) => {
    await waitForModalsToClose();
    // Android reads the subject from the first argument's `title`, and iOS from the options.
    await Share.share({ title: subject, message }, { dialogTitle: title, subject });
  },
};
