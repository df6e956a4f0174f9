import { useNow } from "../useNow";

/** Whether a time in Unix seconds is over. What is drawn with it changes by itself within a minute. */
export const useIsPast = (time?: number | null): boolean =>
  useNow(() => time != null && Date.now() > time * 1000);
