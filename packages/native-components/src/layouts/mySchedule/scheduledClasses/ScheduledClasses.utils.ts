import dayjs from "dayjs";
import type { VariablesOf } from "../../../graphql";
import type { scheduledClassesQuery } from "./ScheduledClasses.operations";

type FeedInput = VariablesOf<typeof scheduledClassesQuery>["input"];

/** What is booked from the current hour on, so that a class that has just begun is still there. */
export const getScheduledInput = ({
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
  startTimeRange: {
    end: dayjs.unix(now).add(8, "day").unix(),
    start: dayjs.unix(now).startOf("hour").unix(),
  },
});
