/*
 * Declares which fields of the member the two upper blocks of the profile need, and derives their
 * prop types from the same fragments, so a field that is dropped here fails to compile where it is
 * read.
 */
import { graphql, type ResultOf } from "../../graphql";

/**
 * `instructorSubscriptions` isn't narrowed by `$instructorId`, so readers have to find the right
 * instructor's entry themselves.
 */
export const fragments = {
  /** Queries with this fragment have to declare the variable `$instructorId`. */
  stats: graphql(`
    fragment UserProfileStats on User {
      id
      hasInstructorSubscription(instructorId: $instructorId)
      instructorSubscriptions { id instructorProduct { id instructor { id } } status subscribedAtTime }
      subscribedTime(instructorId: $instructorId)
    }
  `),
  top: graphql(`
    fragment UserProfileTop on User {
      id
      firstname
      lastname
      location { id city state }
      photo
      quickPicks { id name }
    }
  `),
};

export type StatsUser = ResultOf<typeof fragments.stats>;
export type TopUser = ResultOf<typeof fragments.top>;
