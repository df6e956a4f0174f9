import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  /**
   * Queries with this fragment have to declare `$instructorId`. The chat shows a crown next to members who
   * subscribe to that instructor.
   */
  class: graphql(`
    fragment ClassChat on Class {
      id
      comments {
        id
        comment
        elapsedSeconds
        isDuringLiveStream
        mood { id }
        tip { id amount comment }
        user {
          id
          firstname
          hasInstructorSubscription(instructorId: $instructorId)
          lastname
          photo
        }
      }
    }
  `),
};

export type ClassComment = NonNullable<ResultOf<typeof fragments.class>["comments"]>[number];
