/*
 * Defines what the instructor's page of a class loads. The class with its attendees comes from one
 * query, and the people who are waiting or have booked come from another, all in the same shape so
 * that one list can show them.
 */
import { ClassInstanceCard } from "../../components/classInstanceCard";
import { graphql, type ResultOf } from "../../graphql";

const personFragment = graphql(`
  fragment InstructorEventProfile_person on User {
    id
    firstname
    lastname
    location { id city state }
    photo
  }
`);
export type Person = ResultOf<typeof personFragment>;

export const classQuery = graphql(
  `
  query InstructorEventProfile_class($input: ClassInput!) {
    class(input: $input) {
      id
      attendees { ...InstructorEventProfile_person }
      ...ClassInstanceCard
    }
  }
`,
  [ClassInstanceCard.fragments.class, personFragment],
);
/**
 * The class without null, for code that runs only once it has loaded.
 */
export type ManagedClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

/**
 * Separate from `classQuery` so that polling for people doesn't request the whole class card each
 * time.
 */
export const classWaitersQuery = graphql(
  `
  query InstructorEventProfile_classWaiters($input: ClassInput!) {
    class(input: $input) {
      id
      liveStreamWaiters { ...InstructorEventProfile_person }
      scheduledAttendees { ...InstructorEventProfile_person }
    }
  }
`,
  [personFragment],
);
