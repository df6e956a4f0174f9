import { useEffect, useEffectEvent, useRef } from "react";

/** Asks as soon as there is a reason to, and only once as long as the screen is there. */
export const usePromptOnce = (shouldPrompt: boolean, showPrompt: () => void): void => {
  const hasPrompted = useRef(false);
  const showPromptNow = useEffectEvent(showPrompt);
  useEffect(() => {
    if (!shouldPrompt || hasPrompted.current) return;
    hasPrompted.current = true;
    showPromptNow();
  }, [shouldPrompt]);
};
