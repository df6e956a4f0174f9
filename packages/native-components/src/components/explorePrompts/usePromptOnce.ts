import { useEffect, useEffectEvent, useRef } from "react";

/** Calls `showPrompt` the first time that `shouldPrompt` is true, and not again until the screen is remounted. */
export const usePromptOnce = (shouldPrompt: boolean, showPrompt: () => void): void => {
  const hasPrompted = useRef(false);
  const showPromptNow = useEffectEvent(showPrompt);
  useEffect(() => {
    if (!shouldPrompt || hasPrompted.current) return;
    hasPrompted.current = true;
    showPromptNow();
  }, [shouldPrompt]);
};
