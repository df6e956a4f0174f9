import { useNow } from "../../../hooks/useNow";

/**
 * The classes, soonest first, without those that have begun since they were asked for: the page may stay open for hours. When
 * all have, they stay until the next answer.
 */
export const useNextClasses = <Class extends { readonly startTime: number | null }>(
  classes: readonly Class[],
): readonly Class[] => {
  const next = useNow(() =>
    classes.findIndex(({ startTime }) => startTime === null || startTime > Date.now() / 1000),
  );
  return next > 0 ? classes.slice(next) : classes;
};
