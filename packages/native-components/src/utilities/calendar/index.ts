export { addBookedClass, createClassEvent, removeClassEvent } from "./calendar";
export { calendarEventMutation } from "./calendar.operations";
