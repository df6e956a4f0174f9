import { useActionSheet as useLibraryActionSheet } from "@expo/react-native-action-sheet";
import { untilWindowsClosed } from "../windows";
import type { UseActionSheet } from "./types";

export type { ActionSheets } from "./types";

export const useActionSheet: UseActionSheet = () => {
  const { showActionSheetWithOptions } = useLibraryActionSheet();
  return {
    // Android draws the sheet itself, and without a window of its own behind those that are open.
    showActionSheetWithOptions: (options, onChosen) =>
      void untilWindowsClosed().then(() =>
        showActionSheetWithOptions({ ...options, useModal: true }, onChosen),
      ),
  };
};
