import { FriendButton } from "../../components/friendButton";
import { graphql, type ResultOf } from "../../graphql";

export const visitorsQuery = graphql(
  `
  query VenueVisitors_Gym($id: Int!, $visitorsInput: GymVisitorsInput!) {
    gym(id: $id) {
      id
      visitors(input: $visitorsInput) { id firstname lastname photo ...FriendButton }
    }
  }
`,
  [FriendButton.fragments.user],
);

type Gym = NonNullable<ResultOf<typeof visitorsQuery>["gym"]>;
export type VenueVisitor = NonNullable<Gym["visitors"]>[number];
