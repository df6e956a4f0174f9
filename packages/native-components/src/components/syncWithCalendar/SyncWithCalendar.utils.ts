import type { PhoneCalendar } from "@quorvale/device";
import { addBookedClassToCalendar, removeClassFromCalendar } from "../../utilities/calendar";
import { getCalendarAuthStatus, getCalendars, requestCalendarAccess } from "../../utilities/device";

type EventOptions = Parameters<typeof addBookedClassToCalendar>[0];

export type SyncedClass = Omit<EventOptions, "calendarId" | "notes" | "storeCalendarEvent"> & {
  calendarEventId: string | null;
  isCancelled: boolean | null;
};

const ensureCalendarAccess = async (): Promise<boolean> =>
  (await getCalendarAuthStatus()) === "authorized" || (await requestCalendarAccess()) === "authorized";

/**
 * Returns the calendars that the app can add events to, starting with the phone's default calendar. Without
 * access to the calendars, the list is empty.
 */
export const findWritableCalendars = async (): Promise<PhoneCalendar[]> => {
  try {
    const calendars = (await ensureCalendarAccess()) ? await getCalendars() : [];
    return calendars
      .filter(({ allowsModifications }) => allowsModifications)
      .sort((one, other) => Number(other.isPrimary) - Number(one.isPrimary));
  } catch {
    return [];
  }
};

export const getCalendarTitle = ({ isPrimary, title }: PhoneCalendar): string =>
  isPrimary ? `Default - ${title}` : title;

/**
 * Adds a calendar event for each class that isn't cancelled. If the class already has an event, that event is
 * removed first.
 */
export const addClassesToCalendar = ({
  calendarId,
  classes,
  storeCalendarEvent,
}: Pick<EventOptions, "calendarId" | "storeCalendarEvent"> & { classes: readonly SyncedClass[] }) =>
  Promise.all(
    classes
      .filter(({ isCancelled }) => !isCancelled)
      .map(async ({ calendarEventId, isCancelled: _, ...bookedClass }) => {
        await removeClassFromCalendar(calendarEventId);
        await addBookedClassToCalendar({ ...bookedClass, calendarId, storeCalendarEvent });
      }),
  );

export const removeClassesFromCalendar = (classes: readonly SyncedClass[]) =>
  Promise.all(classes.map(({ calendarEventId }) => removeClassFromCalendar(calendarEventId)));
