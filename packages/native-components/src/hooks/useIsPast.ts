import { useTimeDependentValue } from "./useTimeDependentValue";

/**
 * Whether a time has passed. The time is in Unix seconds. Re-renders the component within a minute after that
 * time.
 */
export const useIsPast = (time?: number | null): boolean =>
  useTimeDependentValue(() => time != null && Date.now() > time * 1000);
