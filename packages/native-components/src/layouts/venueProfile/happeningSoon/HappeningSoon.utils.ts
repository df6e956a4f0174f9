import dayjs from "dayjs";

const HALF_HOUR_SECONDS = 1800;

/**
 * Returns the time range of the classes to show. It includes classes that have just started, because members
 * at the venue can still join them.
 */
export const getHappeningSoonRange = (now: number) => ({
  start: now - HALF_HOUR_SECONDS,
  end: dayjs.unix(now).add(6, "day").unix(),
});
