import { useRef } from "react";

/** In milliseconds. Whoever is back sooner sees what they have missed. */
const MAX_PAUSE_MS = 15_000;

/** Says at the end of a pause whether a live class has to catch up with the present, as its chat has done. */
export const usePauseTracker = () => {
  const pausedTime = useRef<number | null>(null);
  return {
    /** May be told more than once of the same pause. */
    markPause: () => {
      if (pausedTime.current === null) pausedTime.current = Date.now();
    },
    /** Whether the pause that ends now was a long one. */
    endPause: (): boolean => {
      const isLong = pausedTime.current !== null && Date.now() - pausedTime.current > MAX_PAUSE_MS;
      pausedTime.current = null;
      return isLong;
    },
  };
};
