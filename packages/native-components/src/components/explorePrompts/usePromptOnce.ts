import { useEffect, useEffectEvent, useRef } from "react";

/** Calls `showPrompt` as soon as `shouldPrompt` is true, but only once until the screen unmounts. */
export const usePromptOnce = (shouldPrompt: boolean, showPrompt: () => void): void => {
  const hasPrompted = useRef(false);
  const showPromptNow = useEffectEvent(showPrompt);
  useEffect(() => {
    if (!shouldPrompt || hasPrompted.current) return;
    hasPrompted.current = true;
    showPromptNow();
  }, [shouldPrompt]);
};
