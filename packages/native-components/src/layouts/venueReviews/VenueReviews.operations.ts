import { Review } from "../../components/venueReviewItem";
import { graphql } from "../../graphql";

export const gymQuery = graphql(
  `
    query VenueReviews_Gym($id: Int!) {
      gym(id: $id) { id reviews { ...Review } }
    }
  `,
  [Review.fragments.gymReview],
);
