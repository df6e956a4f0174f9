import { useIsScreenReaderOn } from "@quorvale/hooks";
import { useEffect, useState } from "react";

const CHECK_INTERVAL_MS = 1500;
const HIDE_DELAY_MS = 3000;

type VideoState = {
  /** It is over, or a message stands in its place. The controls stay, but the chat gets its place back after a touch. */
  isVideoHidden: boolean;
  isPaused: boolean;
};

/**
 * Shows the player's controls until a few seconds after the last touch, and for as long as they are held: over a video that
 * is paused, while somebody drags along the bar, and while one of them has the focus.
 */
export const useControlsVisibility = ({ isVideoHidden, isPaused }: VideoState) => {
  const [touchedTime, setTouchedTime] = useState(() => (isPaused || isVideoHidden ? null : Date.now()));
  const [isDragged, setIsDragged] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // It doesn't tell where it is.
  const hasScreenReader = useIsScreenReaderOn();
  const isHeld = isPaused || isDragged || isFocused;
  const isNeeded = isHeld || isVideoHidden;

  useEffect(() => {
    // What comes back by itself is seen for a while, too.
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
    /** Not long ago, or since they are held. */
    wasTouchedRecently: touchedTime !== null,
    onDrag: (isUnderWay: boolean) => {
      setIsDragged(isUnderWay);
      setTouchedTime(Date.now());
    },
    onFocusChange: (hasFocus: boolean) => {
      setIsFocused(hasFocus);
      if (hasFocus) setTouchedTime(Date.now());
    },
    /** A touch on no control shows them, or hides them at once. */
    onTouch: () => {
      setIsFocused(false);
      setTouchedTime((current) => (current === null || isHeld ? Date.now() : null));
    },
  };
};
