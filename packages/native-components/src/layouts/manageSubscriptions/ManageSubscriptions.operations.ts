import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  subscription: graphql(`
    fragment ManageSubscriptions on InstructorSubscription {
      id
      cancelsAtPeriodEnd
      currentPeriodEndTime
      instructorProduct {
        id
        instructor { id urlSlug user { id firstname lastname photo } }
      }
      status
    }
  `),
};

export const userQuery = graphql(
  `
    query ManageSubscriptions_user($input: UserInput!) {
      user(input: $input) { id instructorSubscriptions { ...ManageSubscriptions } }
    }
  `,
  [fragments.subscription],
);

export type Subscriptions = NonNullable<
  NonNullable<ResultOf<typeof userQuery>["user"]>["instructorSubscriptions"]
>;
