/*
 * Declares the instructor fields that the top of the profile needs, including those of its action
 * bar.
 */
import { graphql, type ResultOf } from "../../../graphql";
import { ActionBar } from "../actionBar";

export const fragments = {
  instructor: graphql(
    `
      fragment InstructorProfile_KeyInfo on Instructor {
        id
        activities { id name }
        instructorProducts { id }
        isFavorite
        subscribersTotal
        user { id firstname lastname photo location { id city state } }
        ...InstructorProfileActionBar
      }
    `,
    [ActionBar.fragments.instructor],
  ),
};

/**
 * Derived from the fragment, so removing a field there causes type errors wherever it is still
 * used.
 */
export type KeyInfoInstructor = ResultOf<typeof fragments.instructor>;
