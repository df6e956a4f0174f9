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
 * Adds a class to the member's calendar, and returns the id of the new event. Returns undefined if the member
 * hasn't chosen a calendar. Ignores errors, because a booking must not fail because of its calendar event.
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
 * Removes a class from the phone's calendar. Ignores errors. For example, the event may be on another phone.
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
 * Adds a booked class to the phone's calendar, and saves the event's id on the server. The app needs this id
 * to remove the event when the member cancels the booking. If the id can't be saved, the event is removed at
 * once.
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
