/*
 * Holds the GraphQL documents for reviewing a class: one query that loads the class with its
 * stored review, and two mutations with the same input that differ in how much of the result they
 * request.
 */
import { graphql, type ResultOf } from "../../graphql";

export const classQuery = graphql(`
  query ReviewClass_class($input: ClassInput!) {
    class(input: $input) {
      id
      hasReviewed
      image { id url }
      instructor2 { id hasValidPayoutAccount urlSlug user { id firstname lastname photo } }
      name
      review { id feedback rating streamQualityRating }
    }
  }
`);

/**
 * Requests the stored ratings and feedback too, so that the cached review can follow what the
 * server saved.
 */
export const leaveReviewMutation = graphql(`
  mutation ReviewClass_leaveClassReviewMutation($input: LeaveClassReviewInput!) {
    leaveClassReview(input: $input) {
      id
      hasReviewed
      review { id feedback rating streamQualityRating }
    }
  }
`);

/** The response updates `hasReviewed` in the cache, so that the member isn't prompted for a review again. */
export const reviewClassMutation = graphql(`
  mutation EventProfile_leaveClassReviewMutation($input: LeaveClassReviewInput!) {
    leaveClassReview(input: $input) { id hasReviewed }
  }
`);

/**
 * The class without the null that the query returns if there is no class to load.
 */
export type ReviewedClassDetails = NonNullable<ResultOf<typeof classQuery>["class"]>;
