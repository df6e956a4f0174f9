import { useEffect, useEffectEvent } from "react";
import { addBackHandler } from "./backHandlers";
import type { UseBackButton } from "./types";

export const useModalBackButton: UseBackButton = (isOpen, onBack) => {
  const onLatestBack = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (isOpen) return addBackHandler(() => onLatestBack());
  }, [isOpen]);
};

/** In the browser, `interceptBackButton` treats modals and screens alike. */
export const useHardwareBackButton = useModalBackButton;
