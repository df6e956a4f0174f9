import { useHardwareBackButton } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";

/**
 * Calls `onBack` when the user presses the phone's back button. The screen stays open. For example, the
 * button can close a search first. Inside a modal, phones call the modal's `onRequestClose` instead.
 */
export const useBackHandler = (isActive: boolean, onBack: () => void): void => {
  const isFocused = useIsFocused();
  useHardwareBackButton(isActive && isFocused, onBack);
};
