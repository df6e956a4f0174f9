import { useEffect, useRef } from "react";
import type { DialogTexts } from "../dialog";

/** The time that a closing screen takes to slide out. Until then, an alert on that screen can still be pressed. */
const SCREEN_TRANSITION_MS = 1000;

/**
 * Returns a wrapper for an alert's press handlers, so that the alert responds to one press only. Some alerts close the current
 * screen. While that screen slides out, a second press would close the next screen as well. If the caller keeps the alert open,
 * its buttons work again after `SCREEN_TRANSITION_MS`, or at once if the alert's text changes.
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
