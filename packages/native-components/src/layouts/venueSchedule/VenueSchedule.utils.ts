import dayjs from "dayjs";

/** The classes that begin on a day, which is given by its start in Unix seconds. */
export const getClassesOfDay = <Class extends { readonly startTime: number | null }>(
  classes: readonly Class[],
  day: number,
): Class[] => {
  // Not every day has 24 hours.
  const nextDay = dayjs.unix(day).add(1, "day").unix();
  return classes.filter(({ startTime }) => startTime != null && startTime >= day && startTime < nextDay);
};
