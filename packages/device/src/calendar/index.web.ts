import { getSimulatedPermissionStatus } from "../permissions/simulated";
import { getSimulatedPhone } from "../simulator";
import type { Phone } from "../simulator/phone";
import { calendarAccess } from "./calendarAccess";
import type { CalendarService } from "./types";

export type { PhoneCalendar } from "./types";

const recordCallAndGetCalendars = async (
  call: string,
  input?: unknown,
): Promise<Phone["state"]["calendars"]> => {
  const phone = await getSimulatedPhone("The calendar");
  phone.record("calendar", call, input);
  if (getSimulatedPermissionStatus(phone, "calendar") !== "granted")
    throw new Error("Calendar permission not granted");
  return phone.state.calendars;
};

export const calendar: CalendarService = {
  ...calendarAccess,
  getCalendars: async () => (await recordCallAndGetCalendars("getCalendars")).list,
  createEvent: async (event) => {
    const { list, events } = await recordCallAndGetCalendars("createEvent", event);
    if (!list.some(({ id, allowsModifications }) => id === event.calendarId && allowsModifications)) {
      throw new Error(`The calendar "${event.calendarId}" doesn't exist or is read-only`);
    }
    const id = crypto.randomUUID();
    events[id] = event;
    return id;
  },
  removeEvent: async (id) => {
    const { events } = await recordCallAndGetCalendars("removeEvent", id);
    if (!events[id]) throw new Error(`The calendar has no event "${id}"`);
    delete events[id];
  },
};
