import { useActionSheet as useLibraryActionSheet } from "@expo/react-native-action-sheet";
import { initialWindowMetrics } from "react-native-safe-area-context";
import { waitForModalsToClose } from "../modals";
import type { UseActionSheet } from "./types";

export type { ActionSheets } from "./types";

/**
 * Android's sheet reaches below the phone's own buttons, which would take the presses on its last option. The present insets
 * leave them out while the keyboard is open.
 */
const containerStyle = { paddingBottom: initialWindowMetrics?.insets.bottom };

export const useActionSheet: UseActionSheet = () => {
  const { showActionSheetWithOptions } = useLibraryActionSheet();
  return {
    // Android draws the sheet itself, and without a window of its own behind those that are open.
    showActionSheetWithOptions: (options, onChosen) =>
      void waitForModalsToClose().then(() =>
        showActionSheetWithOptions({ ...options, containerStyle, useModal: true }, onChosen),
      ),
  };
};
