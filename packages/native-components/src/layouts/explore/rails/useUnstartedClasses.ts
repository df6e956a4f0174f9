import { useTimeDependentValue } from "../../../hooks/useTimeDependentValue";

/**
 * Returns the classes without those that have started since they were fetched, because the screen may stay open for hours.
 * `classes` have to be sorted by their start time. If all classes have started, the last one remains until the next refetch.
 */
export const useUnstartedClasses = <Class extends { readonly startTime: number | null }>(
  classes: readonly Class[],
): readonly Class[] => {
  const nextIndex = useTimeDependentValue(() =>
    classes.findIndex(({ startTime }) => startTime === null || startTime > Date.now() / 1000),
  );
  return classes.slice(nextIndex);
};
