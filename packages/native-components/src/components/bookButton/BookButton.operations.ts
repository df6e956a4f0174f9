import { graphql } from "../../graphql";

export const userQuery = graphql(`
  query BookButton_user($input: UserInput!) {
    user(input: $input) {
      id
      firstname
      lastname
      photo
      subscription { id hasVenueAccess plan }
    }
  }
`);

/** Options for all mutations that book a class or cancel a booking. */
export const refetchAttendeesOptions = { refetchQueries: ["Attendees_classScheduledAttendeesFeed"] };

/**
 * Fetches whether the member has booked the class. If the response to a booking was lost, this shows whether
 * it succeeded.
 */
export const bookingQuery = graphql(`
  query BookButton_class($input: ClassInput!) {
    class(input: $input) { id calendarEventId isAttending usedCapacity }
  }
`);

/**
 * Books a class. Also returns its times, because the class may have been rescheduled since the page was
 * opened.
 */
export const addClassMutation = graphql(`
  mutation BookButton_addClassToSchedule($input: AddClassToScheduleInput!) {
    addClassToSchedule(input: $input) {
      id
      calendarEventId
      endTime
      isAttending
      liveStreamEndTime
      startTime
      usedCapacity
    }
  }
`);

export const removeClassMutation = graphql(`
  mutation BookButton_removeClassFromSchedule($input: RemoveClassFromScheduleInput!) {
    removeClassFromSchedule(input: $input) { id calendarEventId isAttending liveStreamEndTime usedCapacity }
  }
`);

export const starClassMutation = graphql(`
  mutation BookButton_starClass($input: StarClassInput!) {
    starClass(input: $input) { id isStarred liveStreamEndTime }
  }
`);

export const unstarClassMutation = graphql(`
  mutation BookButton_unstarClass($input: UnstarClassInput!) {
    unstarClass(input: $input) { id isStarred liveStreamEndTime }
  }
`);
