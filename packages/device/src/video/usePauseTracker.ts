import { useRef } from "react";

/**
 * Maximum pause, in milliseconds, after which a live class continues where it was paused. After a longer
 * pause, the class skips to the present.
 */
const MAX_PAUSE_MS = 15_000;

/**
 * Tracks how long the video is paused. After a long pause, a live class has to skip to the present, like its
 * chat.
 */
export const usePauseTracker = () => {
  const pausedTime = useRef<number | null>(null);
  return {
    /** Can be called more than once during the same pause. */
    markPause: () => {
      if (pausedTime.current === null) pausedTime.current = Date.now();
    },
    isInPause: () => pausedTime.current !== null,
    /** Ends the pause, and returns whether it was a long one. */
    endPause: (): boolean => {
      const isLong = pausedTime.current !== null && Date.now() - pausedTime.current > MAX_PAUSE_MS;
      pausedTime.current = null;
      return isLong;
    },
  };
};
