import { EntityTypes, ExpoCalendar, getCalendars, getDefaultCalendarSync } from "expo-calendar";
import { deleteEventAsync } from "expo-calendar/legacy";
import { Platform } from "react-native";
import { calendarAccess } from "./calendarAccess";
import type { CalendarService } from "./types";

export type { PhoneCalendar } from "./types";

/**
 * Returns the id of an iPhone's default calendar, or null if there is none. Always returns null on Android,
 * which marks default calendars with `isPrimary`.
 */
const getDefaultCalendarId = (): string | null => {
  if (Platform.OS !== "ios") return null;
  try {
    return getDefaultCalendarSync().id;
  } catch {
    return null;
  }
};

export const calendar: CalendarService = {
  ...calendarAccess,
  getCalendars: async () => {
    const calendars = await getCalendars(EntityTypes.EVENT);
    const defaultId = getDefaultCalendarId();
    return calendars.map(({ id, title, isPrimary, allowsModifications }) => ({
      id,
      title,
      isPrimary: isPrimary ?? id === defaultId,
      allowsModifications,
    }));
  },
  createEvent: async ({ calendarId, ...event }) =>
    (await (await ExpoCalendar.get(calendarId)).createEvent(event)).id,
  // Use the legacy function. On an iPhone, `ExpoCalendarEvent.get` expects another id than the one that
  // `createEvent` returns.
  removeEvent: (id) => deleteEventAsync(id),
};
