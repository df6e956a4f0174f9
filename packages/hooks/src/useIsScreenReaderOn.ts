import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/**
 * Returns whether a screen reader is on. Use it to turn off automatic changes, such as controls that hide
 * after a while.
 */
export const useIsScreenReaderOn = (): boolean => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
};
