import { fragments } from "../../components/subscribeButton";
import { graphql, type ResultOf } from "../../graphql";
import { fragments as subscriptionFragments } from "../manageSubscriptions/ManageSubscriptions.operations";

export const userQuery = graphql(
  `
    query ManageSubscription_user($input: UserInput!) {
      user(input: $input) {
        id
        instructorSubscriptions { ...ManageSubscriptions instructorProduct { id price } }
      }
    }
  `,
  [subscriptionFragments.subscription],
);

export const cancelMutation = graphql(
  `
    mutation ManageSubscription_cancelInstructorSubscription($input: CancelInstructorSubscriptionInput!) {
      cancelInstructorSubscription(input: $input) { ...SubscribeButton }
    }
  `,
  [fragments.user],
);

export const renewMutation = graphql(
  `
    mutation ManageSubscription_renewInstructorSubscription($input: RenewInstructorSubscriptionInput!) {
      renewInstructorSubscription(input: $input) { ...SubscribeButton }
    }
  `,
  [fragments.user],
);

export type Subscription = NonNullable<
  NonNullable<ResultOf<typeof userQuery>["user"]>["instructorSubscriptions"]
>[number];
