import dayjs from "dayjs";

const HALF_AN_HOUR = 1800;

/** The classes that somebody at the venue can still join, and those of the coming days. */
export const getHappeningSoonRange = (now: number) => ({
  start: now - HALF_AN_HOUR,
  end: dayjs.unix(now).add(6, "day").unix(),
});
