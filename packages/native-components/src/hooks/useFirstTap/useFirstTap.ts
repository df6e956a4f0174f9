import { useRef } from "react";

/** Milliseconds from the first press of a double tap to its second one, which begins within 300 and takes a moment. */
const DOUBLE_TAP_TIME = 400;

/**
 * For a button that a press turns into its opposite: whoever taps it twice out of habit doesn't mean that.
 * `const onFirstTap = useFirstTap()` gives a function that runs an action, except for the second tap.
 */
export const useFirstTap = () => {
  const tappedAt = useRef(0);
  return (action: () => void): void => {
    const isSecond = Date.now() - tappedAt.current < DOUBLE_TAP_TIME;
    if (isSecond) return;
    tappedAt.current = Date.now();
    action();
  };
};
