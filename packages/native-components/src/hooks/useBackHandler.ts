import { useHardwareBackButton } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";

/**
 * Calls `onBack` when the phone's back button is pressed, instead of leaving the screen. For example, the button can end a
 * search.
 */
export const useBackHandler = (isActive: boolean, onBack: () => void): void => {
  const isFocused = useIsFocused();
  useHardwareBackButton(isActive && isFocused, onBack);
};
