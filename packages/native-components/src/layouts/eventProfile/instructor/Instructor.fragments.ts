/*
 * Declares the instructor fields this section queries and derives their type from the same
 * fragment, so the two can't drift apart.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  instructor: graphql(`
    fragment Instructor on Instructor {
      id
      subscribersTotal
      urlSlug
      user { id firstname lastname photo }
    }
  `),
};

export type InstructorInstructor = ResultOf<typeof fragments.instructor>;
