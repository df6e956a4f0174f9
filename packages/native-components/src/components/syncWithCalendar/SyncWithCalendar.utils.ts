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

/** The calendars that take events, first the one that the phone itself proposes. None without the access to them. */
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

/** Writes an event for each class that takes place, in place of the one that it may have already. */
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
