import type { PhoneCalendar } from "@quorvale/device";
import { addBookedClass, removeClassEvent } from "../../utilities/calendar";
import { getCalendarAuthStatus, getCalendars, requestCalendarAccess } from "../../utilities/device";

type EventOptions = Parameters<typeof addBookedClass>[0];

export type SyncedClass = Omit<EventOptions, "calendarId" | "notes" | "storeCalendarEvent"> & {
  calendarEventId: string | null;
  isCancelled: boolean | null;
};

const hasAccess = async (): Promise<boolean> =>
  (await getCalendarAuthStatus()) === "authorized" || (await requestCalendarAccess()) === "authorized";

/** The calendars that take events, first the one that the phone itself proposes. None without the access to them. */
export const findCalendars = async (): Promise<PhoneCalendar[]> => {
  try {
    const calendars = (await hasAccess()) ? await getCalendars() : [];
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
export const addClasses = ({
  calendarId,
  classes,
  storeCalendarEvent,
}: Pick<EventOptions, "calendarId" | "storeCalendarEvent"> & { classes: readonly SyncedClass[] }) =>
  Promise.all(
    classes
      .filter(({ isCancelled }) => !isCancelled)
      .map(async ({ calendarEventId, isCancelled: _, ...bookedClass }) => {
        await removeClassEvent(calendarEventId);
        await addBookedClass({ ...bookedClass, calendarId, storeCalendarEvent });
      }),
  );

export const removeClasses = (classes: readonly SyncedClass[]) =>
  Promise.all(classes.map(({ calendarEventId }) => removeClassEvent(calendarEventId)));
