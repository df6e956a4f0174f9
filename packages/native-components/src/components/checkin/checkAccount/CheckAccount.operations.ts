/*
 * Defines the two queries behind the access check, one for the venue and one for the member, and
 * derives the types of their results.
 */
import { graphql, type ResultOf } from "../../../graphql";

/**
 * The `id` is needed to tell whether the result belongs to the selected venue.
 */
export const gymQuery = graphql(`
  query Checkin_Gym($id: Int!) {
    gym(id: $id) { id allowFreeCheckins }
  }
`);

export const userQuery = graphql(`
  query CheckAccount($input: UserInput!) {
    user(input: $input) {
      id
      receivedBuddyPasses { id redeemedTime }
      subscription { id hasVenueAccess }
    }
  }
`);

export type CheckedGym = ResultOf<typeof gymQuery>["gym"];
export type CheckedUser = ResultOf<typeof userQuery>["user"];
