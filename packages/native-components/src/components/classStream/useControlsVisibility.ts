import { useIsScreenReaderOn } from "@quorvale/hooks";
import { useEffect, useState } from "react";

const CHECK_INTERVAL_MS = 1500;
const HIDE_DELAY_MS = 3000;

type VideoState = {
  /**
   * Whether the video has ended or is replaced by a message. The controls then stay visible, but `wasTouchedRecently` still
   * becomes false after a few seconds, so that the chat can be used again.
   */
  isVideoHidden: boolean;
  isPaused: boolean;
};

/**
 * Decides when the player's controls are visible: for a few seconds after each touch, and for as long as the video is paused, the
 * user drags the progress bar, or a control has focus.
 */
export const useControlsVisibility = ({ isVideoHidden, isPaused }: VideoState) => {
  const [touchedTime, setTouchedTime] = useState(() => (isPaused || isVideoHidden ? null : Date.now()));
  const [isDragged, setIsDragged] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // Screen readers don't report which element they are on. So the controls stay visible while a screen reader is in use.
  const hasScreenReader = useIsScreenReaderOn();
  const isHeld = isPaused || isDragged || isFocused;
  const isNeeded = isHeld || isVideoHidden;

  useEffect(() => {
    // When there is no longer a reason to show the controls, they stay visible for a few more seconds.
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
    isShown: isNeeded || hasScreenReader || touchedTime !== null,
    /**
     * Whether the user touched the player in the last few seconds. Stays true while the video is paused or a control is in use.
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
    /**
     * Called when the user touches the player beside its controls. Shows the controls, or hides them at once if they are visible.
     */
    onTouch: () => {
      setIsFocused(false);
      setTouchedTime((current) => (current === null || isHeld ? Date.now() : null));
    },
  };
};
