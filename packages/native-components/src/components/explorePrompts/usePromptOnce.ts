import { useEffect, useEffectEvent, useRef } from "react";

/** Asks as soon as there is a reason to, and only once as long as the screen is there. */
export const usePromptOnce = (hasReason: boolean, ask: () => void): void => {
  const hasAsked = useRef(false);
  const askNow = useEffectEvent(ask);
  useEffect(() => {
    if (!hasReason || hasAsked.current) return;
    hasAsked.current = true;
    askNow();
  }, [hasReason]);
};
