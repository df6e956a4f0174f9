import { useEffect, useEffectEvent } from "react";
import { addBackHandler } from "./backHandlers";
import type { UseBackButton } from "./types";

export const useModalBackButton: UseBackButton = (isOpen, onBack) => {
  const onLatestBack = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (isOpen) return addBackHandler(() => onLatestBack());
  }, [isOpen]);
};

/** The hook for modals also works for screens, because `interceptBackButton` treats both alike in a browser. */
export const useHardwareBackButton = useModalBackButton;
