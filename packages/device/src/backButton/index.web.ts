import { useEffect, useEffectEvent } from "react";
import { addWindow } from "./openWindows";
import type { UseBackButton } from "./types";

export const useBackButton: UseBackButton = (isOpen, onBack) => {
  const onLatestBack = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (isOpen) return addWindow(() => onLatestBack());
  }, [isOpen]);
};

/** The page asks windows and screens alike. */
export const useScreenBackButton = useBackButton;
