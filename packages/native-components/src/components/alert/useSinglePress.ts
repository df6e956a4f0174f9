import { useEffect, useRef } from "react";
import type { DialogTexts } from "../dialog";

/** Time in which a screen slides out, together with its alert. */
const SCREEN_TRANSITION_MS = 1000;

/**
 * Makes each alert respond to one press only. Some alerts close the current screen when they are pressed. While that screen
 * slides out, a second press would close the next screen as well. If the caller keeps the alert open, it responds again after
 * that time, or at once if its text changes.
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
