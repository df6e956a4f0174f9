import { useTimeDependentValue } from "../../../hooks/useTimeDependentValue";

/**
 * Removes the classes that have started since they were fetched, because the screen may stay open for hours. `classes` have to be
 * sorted by their start. If all of them have started, the last one stays until the next response.
 */
export const useUnstartedClasses = <Class extends { readonly startTime: number | null }>(
  classes: readonly Class[],
): readonly Class[] => {
  const nextIndex = useTimeDependentValue(() =>
    classes.findIndex(({ startTime }) => startTime === null || startTime > Date.now() / 1000),
  );
  return classes.slice(nextIndex);
};
