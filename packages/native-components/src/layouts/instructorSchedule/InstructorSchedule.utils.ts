import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import type { ClassInstanceCardClass } from "../../components/classInstanceCard";
import { getTimeSections, MAX_CLASS_SECONDS, MAX_UNIX_TIME } from "../../utilities/times";

dayjs.extend(advancedFormat);

/**
 * Returns the time range of the classes to list. It includes classes that may still be in progress.
 * Instructors open the broadcast screen from this list, even if they are late or return to a broadcast.
 */
export const getScheduleRange = (now: number) => ({
  end: Math.min(dayjs.unix(now).add(10, "years").unix(), MAX_UNIX_TIME),
  start: now - MAX_CLASS_SECONDS,
});

const formatDay = (day: dayjs.Dayjs): string => day.format("dddd, MMM Do");

/**
 * Returns the title of the week in which a class starts, such as "Next week". Weeks begin on Sunday in every
 * language.
 */
const getTitle = (startTime: number, today: number): string => {
  const now = dayjs.unix(today);
  const start = dayjs.unix(startTime);
  if (start <= now.endOf("week")) return "This week";
  if (start <= now.add(1, "week").endOf("week")) return "Next week";
  return `${formatDay(start.startOf("week"))} - ${formatDay(start.endOf("week"))}`;
};

/** Groups the classes by week, with the soonest first. Leaves out cancelled classes. */
export const getSections = (classes: readonly ClassInstanceCardClass[], today: number) => {
  const upcoming = classes
    .filter(({ isCancelled }) => !isCancelled)
    .sort((one, other) => (one.startTime ?? 0) - (other.startTime ?? 0));
  return getTimeSections(upcoming, (startTime) => getTitle(startTime, today));
};
