/** Keeps the booked classes in a calendar of the phone. */
export { SyncWithCalendarDataLayer as SyncWithCalendar } from "./SyncWithCalendarDataLayer";
