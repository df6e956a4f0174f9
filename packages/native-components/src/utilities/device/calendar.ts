import { calendar } from "@quorvale/device";

export const {
  getAccess: getCalendarAuthStatus,
  getCalendars,
  requestAccess: requestCalendarAccess,
} = calendar;

/** The event to add to the phone's calendar. Its dates are in Unix seconds. */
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

/** Adds an event to the phone's calendar. Returns the event's id, which `removeEvent` needs. */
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
