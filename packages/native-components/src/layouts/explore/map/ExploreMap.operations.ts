/*
 * Defines a light query for the markers of many venues and a detailed one for the card of a single
 * venue, and derives their types.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const gymsQuery = graphql(`
  query ExploreGymsPreview_gymsQuery($input: GymsFeedInput!) {
    gymsFeed(input: $input) { gyms { id latitude longitude name } }
  }
`);

export const gymQuery = graphql(`
  query ExploreMap_gym($id: Int!) {
    gym(id: $id) {
      id
      activities { id name }
      address
      backgroundImage
      city
      name
      rating
      ratingTotal
      state
    }
  }
`);

/**
 * `[number]` picks the element type, once null is removed from both the feed and its list.
 */
export type MapGym = NonNullable<NonNullable<ResultOf<typeof gymsQuery>["gymsFeed"]>["gyms"]>[number];
export type GymDetails = NonNullable<ResultOf<typeof gymQuery>["gym"]>;
