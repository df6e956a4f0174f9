import dayjs from "dayjs";

/** Returns the classes that start on the given day. `day` is the start of that day in Unix seconds. */
export const getClassesOfDay = <Class extends { readonly startTime: number | null }>(
  classes: readonly Class[],
  day: number,
): Class[] => {
  // Doesn't add 24 hours, because the day is shorter or longer when the clocks change.
  const nextDay = dayjs.unix(day).add(1, "day").unix();
  return classes.filter(({ startTime }) => startTime != null && startTime >= day && startTime < nextDay);
};
