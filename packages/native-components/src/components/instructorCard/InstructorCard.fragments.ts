/*
 * Defines the instructor fields that a card queries, and the matching data type. The rating's
 * fragment is passed along in the array, because the spread inside the query text refers to it by
 * name.
 */
import { graphql, type ResultOf } from "../../graphql";
import { RatingText } from "../ratingText";

export const fragments = {
  instructor: graphql(
    `
      fragment InstructorCard on Instructor {
        id
        activities { id name }
        isFavorite
        subscribersTotal
        urlSlug
        user { id firstname lastname location { id city state } photo }
        ...RatingTextInstructor
      }
    `,
    [RatingText.fragments.instructor],
  ),
};

export type InstructorCardInstructor = ResultOf<typeof fragments.instructor>;
