import { graphql, type ResultOf } from "../../graphql";

export const userQuery = graphql(`
  query ManageSubscriptions_user($input: UserInput!) {
    user(input: $input) {
      id
      instructorSubscriptions {
        id
        cancelsAtPeriodEnd
        currentPeriodEndTime
        instructorProduct {
          id
          instructor { id urlSlug user { id firstname lastname photo } }
        }
      }
    }
  }
`);

export type Subscriptions = NonNullable<
  NonNullable<ResultOf<typeof userQuery>["user"]>["instructorSubscriptions"]
>;
