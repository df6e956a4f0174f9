/*
 * Defines the GraphQL operations for messaging the people of a class: reading the class, finding
 * groups of people connected with it, sending the message, and reading recent messages. The group
 * queries differ in what they return: some give ids and a total, one gives only a total.
 */
import { graphql, type ResultOf } from "../../graphql";

export const classQuery = graphql(`
  query ClassDirectMessage_class($input: ClassInput!) {
    class(input: $input) { id name startTime }
  }
`);

export const viewersQuery = graphql(`
  query ClassDirectMessage_classViewersFeed($input: ClassViewersFeedInput!) {
    classViewersFeed(input: $input) { viewers { id } total }
  }
`);

/**
 * Fetches two things in one request, each with its own input, so callers must supply both
 * variables. Attendees come as ids, but the feed below returns only a count.
 */
export const bookingsQuery = graphql(`
  query ClassDirectMessage_bookings($input: ClassInput!, $unwatchedInput: ClassScheduledAttendeesFeedInput!) {
    class(input: $input) { id attendees { id } scheduledAttendees { id } }
    classScheduledAttendeesFeed(input: $unwatchedInput) { total }
  }
`);

export const tipsFeedQuery = graphql(`
  query ClassDirectMessage_tipsFeed($input: TipsFeedInput!) {
    tipsFeed(input: $input) { tips { id } total }
  }
`);

export const reviewsFeedQuery = graphql(`
  query ClassDirectMessage_classReviewsFeed($input: ClassReviewsFeedInput!) {
    classReviewsFeed(input: $input) { classReviews { id } total }
  }
`);

/**
 * Selects no ids, unlike the tips and reviews queries, so its result can tell how many people
 * there are but not who they are.
 */
export const noShowsFeedQuery = graphql(`
  query ClassDirectMessage_classNoShowsFeed($input: ClassNoShowsFeedInput!) {
    classNoShowsFeed(input: $input) { total }
  }
`);

/**
 * Returns a list, because one request addresses a whole class and can create several messages.
 */
export const directMessageMutation = graphql(`
  mutation ClassDirectMessage_sendDirectMessageToClass($input: SendDirectMessageToClassInput!) {
    sendDirectMessageToClass(input: $input) {
      directMessages { id }
    }
  }
`);

/**
 * The instructor's latest messages. If the response to a new message is lost, they show whether it was sent.
 */
export const latestMessagesQuery = graphql(`
  query ClassDirectMessage_directMessagesFeed($input: DirectMessagesFeedInput!) {
    directMessagesFeed(input: $input) { directMessages { id message sender { id } } }
  }
`);

/**
 * Derived from `classQuery`, so it follows the fields selected there. `NonNullable` drops the
 * empty result, so code must check that the class was found before using this type.
 */
export type MessagedClass = NonNullable<ResultOf<typeof classQuery>["class"]>;
