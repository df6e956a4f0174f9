import { useIsScreenReaderOn } from "@quorvale/hooks";
import { useEffect, useState } from "react";

const CHECK_INTERVAL_MS = 1500;
const HIDE_DELAY_MS = 3000;

type VideoState = {
  /**
   * Whether the video has ended or a message replaces it. The controls then stay visible, but `wasTouchedRecently` still expires
   * so that the chat can be used again.
   */
  isVideoHidden: boolean;
  isPaused: boolean;
};

/**
 * Shows the player's controls until a few seconds after the last touch. They stay visible for longer while they are held: while
 * the video is paused, the user drags the progress bar, or a control has the focus.
 */
export const useControlsVisibility = ({ isVideoHidden, isPaused }: VideoState) => {
  const [touchedTime, setTouchedTime] = useState(() => (isPaused || isVideoHidden ? null : Date.now()));
  const [isDragged, setIsDragged] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // A screen reader doesn't report which element it is on, so the controls stay visible while one is in use.
  const hasScreenReader = useIsScreenReaderOn();
  const isHeld = isPaused || isDragged || isFocused;
  const isNeeded = isHeld || isVideoHidden;

  useEffect(() => {
    // Controls that no longer have to be visible are kept for a few more seconds.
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
    /** Whether the user touched the player in the last few seconds. This doesn't expire while the controls are held. */
    wasTouchedRecently: touchedTime !== null,
    onDrag: (isUnderWay: boolean) => {
      setIsDragged(isUnderWay);
      setTouchedTime(Date.now());
    },
    onFocusChange: (hasFocus: boolean) => {
      setIsFocused(hasFocus);
      if (hasFocus) setTouchedTime(Date.now());
    },
    /** Handles a touch beside the controls: shows them, or hides them at once. */
    onTouch: () => {
      setIsFocused(false);
      setTouchedTime((current) => (current === null || isHeld ? Date.now() : null));
    },
  };
};
