/*
 * Declares the review fields that the detail row needs and derives their type from the same
 * fragment.
 */
import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  classReview: graphql(`
    fragment ClassReviewDetailItem on ClassReview {
      id
      feedback
      rating
      user { id firstname lastname photo }
    }
  `),
};

export type ClassReviewDetailItemReview = ResultOf<typeof fragments.classReview>;
