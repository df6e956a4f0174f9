import { useActionSheet as useLibraryActionSheet } from "@expo/react-native-action-sheet";
import { initialWindowMetrics } from "react-native-safe-area-context";
import { waitForModalsToClose } from "../modals";
import type { UseActionSheet } from "./types";

export type { ActionSheets } from "./types";

/**
 * Padding below the last option. Android's action sheet extends behind the system's navigation bar, which would otherwise catch
 * presses on that option. The initial insets are used, because the current ones don't include the navigation bar while the
 * keyboard is open.
 */
const containerStyle = { paddingBottom: initialWindowMetrics?.insets.bottom };

export const useActionSheet: UseActionSheet = () => {
  const { showActionSheetWithOptions } = useLibraryActionSheet();
  return {
    // On Android, the library renders the sheet itself. Without `useModal`, an open modal would cover the sheet.
    showActionSheetWithOptions: (options, onChosen) =>
      void waitForModalsToClose().then(() =>
        showActionSheetWithOptions({ ...options, containerStyle, useModal: true }, onChosen),
      ),
  };
};
