import { graphql } from "../../graphql";

/** Saves the id of the phone's calendar event for a class that is already booked. */
export const storeCalendarEventMutation = graphql(`
  mutation SyncWithCalendar_addClassToSchedule($input: AddClassToScheduleInput!) {
    addClassToSchedule(input: $input) { id calendarEventId }
  }
`);
