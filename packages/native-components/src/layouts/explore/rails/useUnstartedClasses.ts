import { useTimeDependentValue } from "../../../hooks/useTimeDependentValue";

/**
 * Returns the classes that haven't started yet, and updates them while the screen is open. `classes` must be
 * sorted by start time. If all classes have started, the last one remains until the next refetch.
 */
export const useUnstartedClasses = <Class extends { readonly startTime: number | null }>(
  classes: readonly Class[],
): readonly Class[] => {
  const nextIndex = useTimeDependentValue(() =>
    classes.findIndex(({ startTime }) => startTime === null || startTime > Date.now() / 1000),
  );
  return classes.slice(nextIndex);
};
