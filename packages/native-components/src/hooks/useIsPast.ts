import { useTimeDependentValue } from "./useTimeDependentValue";

/** Whether a time in Unix seconds is over. The component updates by itself within a minute after that time. */
export const useIsPast = (time?: number | null): boolean =>
  useTimeDependentValue(() => time != null && Date.now() > time * 1000);
