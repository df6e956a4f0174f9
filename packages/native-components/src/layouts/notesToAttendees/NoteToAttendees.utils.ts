import dayjs from "dayjs";
import { formatRepeatRule } from "../classForm";

/** Formats a time as "Fri, Mar 12, 2021 @ 6:30 PM". */
export const formatStartTime = (startTime: number): string =>
  dayjs.unix(startTime).format("ddd, MMM D, YYYY @ h:mm A");

/**
 * Returns the text that says which dates of a series are affected. Returns null if the class isn't part of a
 * series.
 */
export const getAffectedDatesText = (
  repeatRule: Parameters<typeof formatRepeatRule>[0] | null | undefined,
  isSeries: boolean,
): string | null => {
  if (!repeatRule) return null;
  return isSeries ? `and every ${formatRepeatRule(repeatRule)} after that` : "This date only";
};

export const getChangeNoticeText = (attendeesTotal: number): string =>
  `Your ${attendeesTotal} attendees will be notified about these changes`;

/**
 * Returns a message that says how a cancellation affects the attendees. `attendeesTotal` is null for a
 * series, because each date has its own attendees.
 */
export const getCancelNoticeText = (attendeesTotal: number | null, format: string | null): string => {
  const attendees = attendeesTotal === null ? "attendees" : `${attendeesTotal} attendees`;
  return format === "IN_PERSON"
    ? `Your ${attendees} will be notified and refunded in full if you cancel this in-person event.`
    : `Your ${attendees} will be notified if you cancel this online event.`;
};
