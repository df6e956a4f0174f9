/** A button that keeps the booked classes in sync with a calendar on the phone. */
export { SyncWithCalendarDataLayer as SyncWithCalendar } from "./SyncWithCalendarDataLayer";
