import { useActionSheet as useLibraryActionSheet } from "@expo/react-native-action-sheet";
import { Keyboard } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";
import { waitForModalsToClose } from "../modals";
import { platform } from "../platform";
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
    showActionSheetWithOptions: (options, onChosen) =>
      void waitForModalsToClose().then(() => {
        // On Android 8 to 10, the first press on the sheet would only take the focus from a text field.
        if (platform === "android") Keyboard.dismiss();
        // On Android, `useModal` keeps an open modal from covering the action sheet.
        showActionSheetWithOptions({ ...options, containerStyle, useModal: true }, onChosen);
      }),
  };
};
