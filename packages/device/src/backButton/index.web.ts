import { useEffect, useEffectEvent } from "react";
import { addBackHandler } from "./backHandlers";
import type { UseBackButton } from "./types";

const useBackButton = (isModal: boolean, isOpen: boolean, onBack: (() => void) | undefined): void => {
  const onLatestBack = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (isOpen) return addBackHandler(() => onLatestBack(), isModal);
  }, [isModal, isOpen]);
};

export const useModalBackButton: UseBackButton = (isOpen, onBack) => useBackButton(true, isOpen, onBack);
export const useHardwareBackButton: UseBackButton = (isOpen, onBack) => useBackButton(false, isOpen, onBack);
