import { useScreenBackButton } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";

/** What the phone's back button does on a screen in place of leaving it, such as ending a search. */
export const useBackHandler = (isActive: boolean, onBack: () => void): void => {
  const isFocused = useIsFocused();
  useScreenBackButton(isActive && isFocused, onBack);
};
