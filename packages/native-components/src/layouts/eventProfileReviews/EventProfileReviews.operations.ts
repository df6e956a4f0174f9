/*
 * Holds the two queries of the reviews screen, one for the class and one for its reviews, each
 * including the fragment of the component that renders the result.
 */
import { ClassCard } from "../../components/classCard";
import { ClassReviewDetailItem } from "../../components/classReviewDetailItem";
import { graphql, type ResultOf } from "../../graphql";

export const classQuery = graphql(
  `
    query EventProfileReviews_class($input: ClassInput!) {
      class(input: $input) {
        id
        format
        hasReviewed
        instructor2 { id }
        rating
        ...ClassCard
      }
    }
  `,
  [ClassCard.fragments.class],
);

export const reviewsQuery = graphql(
  `
    query EventProfileReviews_reviews($input: ClassReviewsFeedInput!) {
      classReviewsFeed(input: $input) {
        classReviews { id ...ClassReviewDetailItem }
        total
      }
    }
  `,
  [ClassReviewDetailItem.fragments.classReview],
);

/**
 * Without null, so that components using this type handle only a loaded class.
 */
export type ReviewedClass = NonNullable<ResultOf<typeof classQuery>["class"]>;
