import { calendar } from "@quorvale/device";

export const {
  getAccess: getCalendarAuthStatus,
  getCalendars,
  requestAccess: requestCalendarAccess,
} = calendar;

/** Dates are Unix seconds. */
type NewCalendarEvent = {
  calendarId: string;
  title: string;
  startDate: number;
  endDate: number;
  description: string;
  location: string;
  url?: string | null;
};

const toIsoString = (unixSeconds: number): string => new Date(unixSeconds * 1000).toISOString();

/** Answers the id with which the event can be removed later. */
export const createEvent = ({
  description,
  endDate,
  startDate,
  url,
  ...event
}: NewCalendarEvent): Promise<string> =>
  calendar.createEvent({
    ...event,
    startDate: toIsoString(startDate),
    endDate: toIsoString(endDate),
    notes: description,
    ...(url ? { url } : {}),
  });

export const removeEvent = ({ calendarEventId }: { calendarEventId: string }): Promise<void> =>
  calendar.removeEvent(calendarEventId);
