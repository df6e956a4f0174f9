import { useEffect, useRef } from "react";
import type { DialogTexts } from "../dialog";

/** Milliseconds in which a screen has slid away, with the alert that it shows. */
const SCREEN_TRANSITION_MS = 1000;

/**
 * Lets the answer to an alert count once. Another press on an alert that goes with its screen would leave the next screen,
 * too. One that its caller keeps open takes the next answer after that time, and one that says something else at once.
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
