import { graphql, type ResultOf } from "../../../graphql";

export const visitorsQuery = graphql(`
  query VenueProfileVisitors_Gym($id: Int!, $visitorsInput: GymVisitorsFeedInput!) {
    gym(id: $id) {
      id
      visitorsFeed(input: $visitorsInput) { total visitors { id firstname lastname photo } }
    }
  }
`);

type VisitorsFeed = NonNullable<NonNullable<ResultOf<typeof visitorsQuery>["gym"]>["visitorsFeed"]>;
export type VenueVisitor = NonNullable<VisitorsFeed["visitors"]>[number];
