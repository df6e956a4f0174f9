export { addBookedClassToCalendar, addClassToCalendar, removeClassFromCalendar } from "./calendar";
export { storeCalendarEventMutation } from "./calendar.operations";
