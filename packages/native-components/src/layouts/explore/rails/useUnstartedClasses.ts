import { useTimeDependentValue } from "../../../hooks/useTimeDependentValue";

/**
 * The classes, soonest first, without those that have begun since they were asked for: the page may stay open for hours. When
 * all have, the last one stays until the next answer.
 */
export const useUnstartedClasses = <Class extends { readonly startTime: number | null }>(
  classes: readonly Class[],
): readonly Class[] => {
  const nextIndex = useTimeDependentValue(() =>
    classes.findIndex(({ startTime }) => startTime === null || startTime > Date.now() / 1000),
  );
  return classes.slice(nextIndex);
};
