import { graphql, type ResultOf } from "../../graphql";

export const instructorsQuery = graphql(`
  query EventProfile_instructorsFeed($input: InstructorsFeedInput!) {
    instructorsFeed(input: $input) {
      instructors {
        id
        subscribersTotal
        urlSlug
        user { id firstname lastname photo }
      }
    }
  }
`);

export type PanelInstructor = NonNullable<
  NonNullable<ResultOf<typeof instructorsQuery>["instructorsFeed"]>["instructors"]
>[number];
