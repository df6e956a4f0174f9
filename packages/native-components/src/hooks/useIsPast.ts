import { useTimeDependentValue } from "./useTimeDependentValue";

/** Whether a time in Unix seconds is over. What is drawn with it changes by itself within a minute. */
export const useIsPast = (time?: number | null): boolean =>
  useTimeDependentValue(() => time != null && Date.now() > time * 1000);
