import { useEffect, useRef } from "react";
import type { DialogTexts } from "../dialog";

/** Duration of a screen's closing animation. Alerts on that screen can still be pressed until it ends. */
const SCREEN_TRANSITION_MS = 1000;

/**
 * Returns a wrapper that makes an alert's buttons ignore a quick second press. Some alerts close their
 * screen, and a second press would close the next screen. The buttons work again after
 * `SCREEN_TRANSITION_MS`, or once the alert's text changes.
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
