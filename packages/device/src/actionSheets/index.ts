import { useActionSheet as useLibraryActionSheet } from "@expo/react-native-action-sheet";
import { initialWindowMetrics } from "react-native-safe-area-context";
import { waitForModalsToClose } from "../modals";
import type { UseActionSheet } from "./types";

export type { ActionSheets } from "./types";

/**
 * Padding that keeps the last option above Android's navigation bar. Use the initial insets, because the
 * current ones don't include the bar while the keyboard is open.
 */
const containerStyle = { paddingBottom: initialWindowMetrics?.insets.bottom };

export const useActionSheet: UseActionSheet = () => {
  const { showActionSheetWithOptions } = useLibraryActionSheet();
  return {
    // On Android, `useModal` keeps an open modal from covering the action sheet.
    showActionSheetWithOptions: (options, onChosen) =>
      void waitForModalsToClose().then(() =>
        showActionSheetWithOptions({ ...options, containerStyle, useModal: true }, onChosen),
      ),
  };
};
