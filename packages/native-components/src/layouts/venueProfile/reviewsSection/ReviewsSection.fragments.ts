import { Review } from "../../../components/venueReviewItem";
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  gym: graphql(
    `
      fragment ReviewsSection on Gym2 {
        id
        rating
        reviewsFeed(input: $reviewsInput) { reviews { ...Review } total }
      }
    `,
    [Review.fragments.gymReview],
  ),
};

export type ReviewsSectionGym = ResultOf<typeof fragments.gym>;
