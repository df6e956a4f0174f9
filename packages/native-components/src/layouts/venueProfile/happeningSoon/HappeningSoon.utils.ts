import dayjs from "dayjs";

const HALF_AN_HOUR = 1800;

/**
 * Returns the time range of the classes to show. It includes classes that have just started, because members
 * at the venue can still join them.
 */
export const getHappeningSoonRange = (now: number) => ({
  start: now - HALF_AN_HOUR,
  end: dayjs.unix(now).add(6, "day").unix(),
});
