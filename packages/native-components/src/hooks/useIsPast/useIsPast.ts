import { useSyncExternalStore } from "react";

/** A longer wait would end at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

const isPast = (time: number | null | undefined): boolean => time != null && Date.now() > time * 1000;

/** Whether a time in Unix seconds is over. What is drawn with it changes by itself when the time comes. */
export const useIsPast = (time?: number | null): boolean =>
  useSyncExternalStore(
    (onChange) => {
      if (time == null || isPast(time)) return () => {};
      const wait = Math.min(time * 1000 - Date.now() + 1, LONGEST_WAIT);
      const timer = setTimeout(onChange, wait);
      return () => clearTimeout(timer);
    },
    () => isPast(time),
  );
