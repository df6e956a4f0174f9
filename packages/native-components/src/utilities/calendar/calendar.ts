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
 * Writes a class into the calendar that the member chose and gives the event's id. There is none without a chosen
 * calendar, or when the phone refuses: no booking depends on its event.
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

/** An event may be on another phone, or the access to the calendar gone: then it stays. */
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
 * Writes the event of a class that is booked already. Unbooking removes it by the id that the server holds: an event that
 * the server doesn't know of would stay for good.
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
