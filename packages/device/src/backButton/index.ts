import { useEffect, useEffectEvent } from "react";
import { BackHandler } from "react-native";
import type { UseBackButton } from "./types";

/** Does nothing on phones, because React Native calls `onRequestClose` of the topmost modal itself. */
export const useModalBackButton: UseBackButton = () => {};

export const useHardwareBackButton: UseBackButton = (isActive, onBack) => {
  const onLatestBack = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      onLatestBack();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
};
