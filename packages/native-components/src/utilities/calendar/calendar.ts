import type { ErrorLike } from "@apollo/client";
import { createEvent, removeEvent } from "../device";

type Venue = {
  readonly address?: string | null;
  readonly city?: string | null;
  readonly name?: string | null;
  readonly state?: string | null;
  readonly zip?: string | null;
};

type CalendarClass = {
  readonly endTime?: number | null;
  readonly gym?: Venue | null;
  readonly name?: string | null;
  readonly startTime?: number | null;
};

const BOOKING_NOTES = "Booked via Quorvale.  Check your schedule in the Quorvale app for details.";

const joinNonEmpty = (parts: readonly (string | null | undefined)[], separator: string): string =>
  parts
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(separator);

const formatEventLocation = (venue?: Venue | null): string =>
  venue
    ? joinNonEmpty(
        [
          venue.name,
          venue.address,
          joinNonEmpty([venue.city, joinNonEmpty([venue.state, venue.zip], " ")], ", "),
        ],
        "\n",
      )
    : "";

/**
 * Adds a class to the calendar that the member has chosen, and returns the event's id. Returns undefined if the member hasn't
 * chosen a calendar, or if the phone can't add the event. It doesn't throw an error, because a booking must not fail just because
 * of its calendar event.
 */
export const addClassToCalendar = async ({
  calendarId,
  endTime,
  gym,
  name,
  notes = BOOKING_NOTES,
  startTime,
}: CalendarClass & { calendarId?: string | null; notes?: string }): Promise<string | undefined> => {
  if (!calendarId || startTime == null || endTime == null) return undefined;
  const event = {
    calendarId,
    description: notes,
    endDate: endTime,
    location: formatEventLocation(gym),
    startDate: startTime,
    title: name ?? "",
  };
  return createEvent(event).catch(() => undefined);
};

/**
 * Removes a class from the phone's calendar. Ignores errors: the event may be on another phone, or the app may no longer have
 * access to the calendar. In these cases, the event stays in the calendar.
 */
export const removeClassFromCalendar = async (calendarEventId?: string | null): Promise<void> => {
  if (calendarEventId) await removeEvent({ calendarEventId }).catch(() => undefined);
};

type BookedClassOptions = CalendarClass & {
  calendarId: string | null;
  id: number;
  notes?: string;
  storeCalendarEvent: (variables: {
    input: { id: number; calendarEventId: string };
  }) => Promise<{ error?: ErrorLike }>;
};

/**
 * Adds a class that is already booked to the phone's calendar, and saves the event's id on the server. If the id can't be saved,
 * the event is removed again. Without the id, the app couldn't find and remove the event when the member cancels the booking.
 */
export const addBookedClassToCalendar = async ({
  id,
  storeCalendarEvent,
  ...event
}: BookedClassOptions): Promise<void> => {
  const calendarEventId = await addClassToCalendar(event);
  if (!calendarEventId) return;
  const { error } = await storeCalendarEvent({ input: { id, calendarEventId } });
  if (error) await removeClassFromCalendar(calendarEventId);
};
