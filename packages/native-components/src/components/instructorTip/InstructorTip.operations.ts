import { graphql, type ResultOf } from "../../graphql";

export const classQuery = graphql(`
  query InstructorTip_classQuery($input: ClassInput!) {
    class(input: $input) { id liveStreamStartTime name }
  }
`);

export const instructorByUrlSlugQuery = graphql(`
  query InstructorTip_instructorByUrlSlug($input: InstructorByUrlSlugInput!) {
    instructorByUrlSlug(input: $input) {
      id
      user { id firstname lastname photo }
    }
  }
`);

export type TippedInstructor = NonNullable<ResultOf<typeof instructorByUrlSlugQuery>["instructorByUrlSlug"]>;
