import { GymItem } from "../../../components/gymItem";
import { graphql, type ResultOf } from "../../../graphql";

export const gymsQuery = graphql(
  `
    query ExploreGymsPreview_gymsQuery($input: GymsFeedInput!) {
      gymsFeed(input: $input) {
        gyms { ...GymItem }
      }
    }
  `,
  [GymItem.fragments.gym],
);

export const instructorsQuery = graphql(`
  query ExploreSearchResults_instructorsFeedQuery($input: InstructorsFeedInput!) {
    instructorsFeed(input: $input) {
      instructors { id urlSlug user { id firstname lastname photo location { id city state } } }
    }
  }
`);

type InstructorsFeed = NonNullable<ResultOf<typeof instructorsQuery>["instructorsFeed"]>;

export type FoundInstructor = NonNullable<InstructorsFeed["instructors"]>[number];
