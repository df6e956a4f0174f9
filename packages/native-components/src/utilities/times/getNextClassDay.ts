import dayjs from "dayjs";

/** The start of the day on which the next of the classes begins, in Unix seconds; none where all have begun. */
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
