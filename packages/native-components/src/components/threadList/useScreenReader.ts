import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** Whether the phone reads the screen aloud. */
export const useScreenReader = (): boolean => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const subscription = AccessibilityInfo.addEventListener("screenReaderChanged", setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
};
