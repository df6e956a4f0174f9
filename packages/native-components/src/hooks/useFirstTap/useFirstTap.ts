import { useRef } from "react";

/** Milliseconds from the first press of a double tap to its second one, which begins within 300 and takes a moment. */
export const DOUBLE_TAP_TIME = 400;

/**
 * For a button that a press turns into its opposite: whoever taps it twice out of habit doesn't mean that.
 * `const onFirstTap = useFirstTap()` gives a function that runs an action, except for the second tap.
 */
export const useFirstTap = () => {
  const tappedAt = useRef(Number.NEGATIVE_INFINITY);
  return (action: () => void): void => {
    // The phone's clock may be set back, and the button would do nothing until it has caught up.
    const now = performance.now();
    if (now - tappedAt.current < DOUBLE_TAP_TIME) return;
    tappedAt.current = now;
    action();
  };
};
