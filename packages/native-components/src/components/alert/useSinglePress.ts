import { useEffect, useRef } from "react";
import type { DialogTexts } from "../dialog";

/** The time that a closing screen needs to slide out, together with its alert. */
const SCREEN_TRANSITION_MS = 1000;

/**
 * Returns a wrapper for an alert's press handlers, so that the alert responds to one press only. Some alerts close the current
 * screen. While that screen slides out, a second press would close the next screen as well. If the caller keeps the alert open,
 * it responds again after `SCREEN_TRANSITION_MS`, or at once if its text changes.
 */
export const useSinglePress = ({ messageText, titleText, visible }: DialogTexts & { visible?: boolean }) => {
  const lastPressTime = useRef(0);
  useEffect(() => {
    lastPressTime.current = 0;
  }, [messageText, titleText, visible]);
  return (onPress?: () => void) => (): void => {
    if (Date.now() - lastPressTime.current < SCREEN_TRANSITION_MS) return;
    lastPressTime.current = Date.now();
    onPress?.();
  };
};
