/*
 * Declares which fields an audience row reads, once for a subscription and once for a user, and
 * derives the row types from the same documents, so a field added to a fragment also appears in
 * its type.
 */
import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  instructorSubscription: graphql(`
    fragment Subscriber on InstructorSubscription {
      id
      subscribedAtTime
      user { id firstname lastname photo }
    }
  `),
  /** Queries with this fragment have to declare `$instructorId`. */
  user: graphql(`
    fragment Follower on User {
      id
      firstname
      hasInstructorSubscription(instructorId: $instructorId)
      lastname
      photo
      subscribedTime(instructorId: $instructorId)
    }
  `),
};

export type AudienceFollower = ResultOf<typeof fragments.user>;
export type AudienceSubscriber = ResultOf<typeof fragments.instructorSubscription>;
