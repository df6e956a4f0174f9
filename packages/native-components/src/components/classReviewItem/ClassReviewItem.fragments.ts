/*
 * Declares the review fields for a row, including the class's name, and derives the review's type
 * from the same fragment.
 */
import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  classReview: graphql(`
    fragment ClassReviewItem on ClassReview {
      id
      class { id name }
      createdTime
      feedback
      rating
      user { id firstname lastname photo }
    }
  `),
};

export type ClassReviewItemReview = ResultOf<typeof fragments.classReview>;
