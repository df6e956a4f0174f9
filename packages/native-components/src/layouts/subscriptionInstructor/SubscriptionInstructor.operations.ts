/*
 * Searches instructors by the text typed in the picker and derives the type of one result from the
 * query itself, so the fields selected here decide what cards can show.
 */
import { graphql, type ResultOf } from "../../graphql";

export const instructorsQuery = graphql(`
  query SubscriptionInstructors_instructorsQuery($input: InstructorsFeedInput!) {
    instructorsFeed(input: $input) {
      instructors {
        id
        urlSlug
        user {
          id
          firstname
          lastname
          location { id city state }
          photo
        }
      }
    }
  }
`);

export type FoundInstructor = NonNullable<
  NonNullable<ResultOf<typeof instructorsQuery>["instructorsFeed"]>["instructors"]
>[number];
