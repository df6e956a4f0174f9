const DAY = 24 * 3600;

/** "01:05:09". After a day it begins anew. */
export const getClockText = (seconds: number): string =>
  new Date((seconds % DAY) * 1000).toISOString().slice(11, 19);
