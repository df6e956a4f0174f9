import { Share } from "react-native";
import { waitForModalsToClose } from "../modals";
import type { ShareSheetService } from "./types";

export const shareSheet: ShareSheetService = {
  open: async ({ title, subject, message }) => {
    await waitForModalsToClose();
    // Android takes the subject from the content's title, iOS from the options.
    await Share.share({ title: subject, message }, { dialogTitle: title, subject });
  },
};
