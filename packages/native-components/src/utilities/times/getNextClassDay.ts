import dayjs from "dayjs";

/**
 * Returns the start of the day on which the next class takes place, in Unix seconds. Returns undefined if all
 * classes have already started.
 */
export const getNextClassDay = (
  classes: readonly { readonly startTime: number | null }[],
): number | undefined => {
  const now = Date.now() / 1000;
  const startTimes = classes.flatMap(({ startTime }) => (startTime && startTime > now ? startTime : []));
  if (!startTimes.length) return undefined;
  return dayjs
    .unix(Math.min(...startTimes))
    .startOf("day")
    .unix();
};
