import { useEffect, useEffectEvent } from "react";
import { addBackHandler } from "./backHandlers";
import type { UseBackButton } from "./types";

export const useModalBackButton: UseBackButton = (isOpen, onBack) => {
  const onLatestBack = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (isOpen) return addBackHandler(() => onLatestBack());
  }, [isOpen]);
};

/** In a browser, modals and screens handle the back button in the same way. */
export const useHardwareBackButton = useModalBackButton;
