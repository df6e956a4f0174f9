import { useActionSheet as useLibraryActionSheet } from "@expo/react-native-action-sheet";
import { initialWindowMetrics } from "react-native-safe-area-context";
import { waitForModalsToClose } from "../modals";
import type { UseActionSheet } from "./types";

export type { ActionSheets } from "./types";

/**
 * Android's action sheet extends below the system's navigation bar, which would catch presses on the last option. The padding
 * uses the initial insets, because the current ones omit the navigation bar while the keyboard is open.
 */
const containerStyle = { paddingBottom: initialWindowMetrics?.insets.bottom };

export const useActionSheet: UseActionSheet = () => {
  const { showActionSheetWithOptions } = useLibraryActionSheet();
  return {
    // On Android, the library renders the sheet itself. Without `useModal`, it would be hidden behind open modals.
    showActionSheetWithOptions: (options, onChosen) =>
      void waitForModalsToClose().then(() =>
        showActionSheetWithOptions({ ...options, containerStyle, useModal: true }, onChosen),
      ),
  };
};
