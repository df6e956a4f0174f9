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

/** For all that books a class or gives it up. */
export const refetchAttendeesOptions = { refetchQueries: ["Attendees_classScheduledAttendeesFeed"] };

/** What a booking changes, for when its answer was lost. */
export const bookingQuery = graphql(`
  query BookButton_class($input: ClassInput!) {
    class(input: $input) { id calendarEventId isAttending usedCapacity }
  }
`);

/** An open page may still show the class at a time from which it was moved. */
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
