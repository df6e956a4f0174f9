import { graphql, type ResultOf } from "../../../graphql";

export const userQuery = graphql(`
  query userQuery($input: UserInput!) {
    user(input: $input) {
      id
      dependents { id }
      receivedBuddyPasses { id }
      subscription { id hasVenueAccess }
    }
  }
`);

export const gymQuery = graphql(`
  query gymQuery($id: Int!) {
    gym(id: $id) { id distance name remainingVisits }
  }
`);

export const classesFeedQuery = graphql(`
  query classesFeed($input: ClassesFeedInput!) {
    classesFeed(input: $input) { classes { id name startTime } }
  }
`);

export type SelectedGym = NonNullable<ResultOf<typeof gymQuery>["gym"]>;
type Feed = NonNullable<ResultOf<typeof classesFeedQuery>["classesFeed"]>;
export type OfferedClass = NonNullable<Feed["classes"]>[number];
