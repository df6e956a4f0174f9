import { useEffect, useEffectEvent } from "react";
import { BackHandler } from "react-native";
import type { UseBackButton } from "./types";

/** A phone asks the window on top itself, through its `onRequestClose`. */
export const useModalBackButton: UseBackButton = () => {};

export const useScreenBackButton: UseBackButton = (isActive, onBack) => {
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
