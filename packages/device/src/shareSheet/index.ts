import { Share } from "react-native";
import { untilWindowsClosed } from "../windows";
import type { ShareSheetService } from "./types";

export const shareSheet: ShareSheetService = {
  open: async ({ title, subject, message }) => {
    await untilWindowsClosed();
    // Android takes the subject from the content's title, iOS from the options.
    await Share.share({ title: subject, message }, { dialogTitle: title, subject });
  },
};
