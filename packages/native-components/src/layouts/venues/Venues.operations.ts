/*
 * Requests the gyms of the feed, each with the fields that `GymCard` declares in its fragment.
 */
import { GymCard } from "../../components/gymCard";
import { graphql } from "../../graphql";

export const gymsQuery = graphql(
  `
    query ExploreVenues_gymsQuery($input: GymsFeedInput!) {
      gymsFeed(input: $input) {
        gyms { ...GymCard }
      }
    }
  `,
  [GymCard.fragments.gym],
);
