import { useEffect, useEffectEvent, useRef } from "react";

/**
 * Calls `showPrompt` once, as soon as `shouldPrompt` is true. Only a remount of the screen allows another
 * call.
 */
export const usePromptOnce = (shouldPrompt: boolean, showPrompt: () => void): void => {
  const hasPrompted = useRef(false);
  const showPromptNow = useEffectEvent(showPrompt);
  useEffect(() => {
    if (!shouldPrompt || hasPrompted.current) return;
    hasPrompted.current = true;
    showPromptNow();
  }, [shouldPrompt]);
};
