import { graphql } from "../../graphql";

/** Saves on the server which event in the phone's calendar belongs to a booked class. */
export const storeCalendarEventMutation = graphql(`
  mutation SyncWithCalendar_addClassToSchedule($input: AddClassToScheduleInput!) {
    addClassToSchedule(input: $input) { id calendarEventId }
  }
`);
