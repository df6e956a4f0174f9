import { getDayText } from "@quorvale/core/src/days";
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import type { VariablesOf } from "../../../graphql";
import {
  getTimeSections,
  MAX_CLASS_SECONDS,
  MAX_UNIX_TIME,
  SOONEST_FIRST,
  type TimeSection,
} from "../../../utilities/times";
import type { scheduledClassesQuery } from "./ScheduledClasses.operations";

dayjs.extend(advancedFormat);

type FeedInput = VariablesOf<typeof scheduledClassesQuery>["input"];

/**
 * Returns the query input for all booked classes, including those that may still be in progress. The start
 * time is rounded down to the hour, so that the query only changes once an hour.
 */
export const getScheduledClassesInput = ({
  latitude,
  longitude,
  now,
}: {
  latitude: number | null;
  longitude: number | null;
  now: number;
}): FeedInput => ({
  includeCancelled: true,
  includeFormats: ["LIVE_STREAM", "IN_PERSON"],
  includeFreeGyms: true,
  lat: latitude,
  long: longitude,
  onlyMySchedule: true,
  orderBy: SOONEST_FIRST,
  startTimeRange: {
    end: MAX_UNIX_TIME,
    start: dayjs.unix(now).startOf("hour").unix() - MAX_CLASS_SECONDS,
  },
});

/**
 * Groups classes by day. Within the next seven days, the title of a day is just the weekday. All other titles
 * include the date.
 */
export const getSections = <Class extends { readonly startTime: number | null }>(
  classes: readonly Class[],
  today: number,
): TimeSection<Class>[] => {
  const nextWeek = dayjs.unix(today).add(7, "day").unix();
  return getTimeSections(classes, (startTime) => {
    const isNear = startTime >= today && startTime < nextWeek;
    return getDayText(startTime, today, isNear ? "dddd" : "dddd, MMM Do");
  });
};
