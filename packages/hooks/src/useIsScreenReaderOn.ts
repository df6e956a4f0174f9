import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** Whether a screen reader is on, for what would otherwise go by itself. */
export const useIsScreenReaderOn = (): boolean => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
};
