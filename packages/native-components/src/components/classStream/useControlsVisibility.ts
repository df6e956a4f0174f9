import { useIsScreenReaderOn } from "@quorvale/hooks";
import { useEffect, useState } from "react";

const CHECK_INTERVAL_MS = 1500;
const HIDE_DELAY_MS = 3000;

type VideoState = {
  /**
   * Whether the video has ended or a message replaces it. The controls then stay visible, but the chat can be
   * used again after a few seconds.
   */
  isVideoHidden: boolean;
  isPaused: boolean;
};

/**
 * Decides when the player's controls are visible. Each touch shows them for a few seconds. They stay visible
 * while the video is paused, the mouse moves, the progress bar is dragged, or a control has focus.
 */
export const useControlsVisibility = ({ isVideoHidden, isPaused }: VideoState) => {
  const [touchedTime, setTouchedTime] = useState(() => (isPaused || isVideoHidden ? null : Date.now()));
  const [hasMouse, setHasMouse] = useState(false);
  const [isDragged, setIsDragged] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // The controls stay visible for users of screen readers, which don't report the element that they are on.
  const hasScreenReader = useIsScreenReaderOn();
  const isHeld = isPaused || isDragged || isFocused;
  const isNeeded = isHeld || isVideoHidden;

  useEffect(() => {
    // Show the controls for a few more seconds after the last reason for them is gone.
    if (!isNeeded) setTouchedTime((current) => current ?? Date.now());
  }, [isNeeded]);

  useEffect(() => {
    if (isHeld || touchedTime === null) return;
    const timer = setInterval(() => {
      if (Date.now() - touchedTime > HIDE_DELAY_MS) setTouchedTime(null);
    }, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isHeld, touchedTime]);

  return {
    /** Whether the user has moved a mouse over the player. */
    hasMouse,
    isShown: isNeeded || hasScreenReader || touchedTime !== null,
    /**
     * Whether the user touched the player, or moved the mouse over it, in the last few seconds. Stays true
     * while the video is paused or a control is in use.
     */
    wasTouchedRecently: touchedTime !== null,
    onDrag: (isDragging: boolean) => {
      setIsDragged(isDragging);
      setTouchedTime(Date.now());
    },
    onFocusChange: (hasFocus: boolean) => {
      setIsFocused(hasFocus);
      if (hasFocus) setTouchedTime(Date.now());
    },
    onMouseMove: () => {
      setHasMouse(true);
      // Round the time to full seconds, so that the player doesn't render with each of the many events.
      setTouchedTime(Math.floor(Date.now() / 1000) * 1000);
    },
    /**
     * Called when the user touches the player beside its controls. Shows the controls, or hides them if they
     * are visible. A click never hides them, because the mouse has only just shown them.
     */
    onTouch: () => {
      setIsFocused(false);
      setTouchedTime((current) => (current === null || isHeld || hasMouse ? Date.now() : null));
    },
  };
};
