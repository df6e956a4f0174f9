import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  /** Its host declares `$instructorId`: whoever pays the class's instructor has a crown. */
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
