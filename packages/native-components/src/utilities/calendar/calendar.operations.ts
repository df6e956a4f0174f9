import { graphql } from "../../graphql";

/** Tells the server which event of the phone's calendar belongs to a class that is booked already. */
export const storeCalendarEventMutation = graphql(`
  mutation SyncWithCalendar_addClassToSchedule($input: AddClassToScheduleInput!) {
    addClassToSchedule(input: $input) { id calendarEventId }
  }
`);
