import { useEffect, useEffectEvent } from "react";
import { openWindows } from "./openWindows";
import type { UseBackButton } from "./types";

export const useBackButton: UseBackButton = (isOpen, onBack) => {
  const onLatestBack = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (!isOpen) return;
    const entry = { onBack: () => onLatestBack() };
    openWindows.push(entry);
    return () => void openWindows.splice(openWindows.indexOf(entry), 1);
  }, [isOpen]);
};

/** The page asks windows and screens alike. */
export const useScreenBackButton = useBackButton;
