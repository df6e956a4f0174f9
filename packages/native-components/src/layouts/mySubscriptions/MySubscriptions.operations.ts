import { graphql, type ResultOf } from "../../graphql";

/** The fragments that the mutations return, so that the screen shows the new state at once. */
const fragments = {
  group: graphql(`
    fragment MySubscriptionsGroup on User {
      id
      dependents { id email firstname lastname }
    }
  `),
  subscription: graphql(`
    fragment MySubscriptionsPlan on User {
      id
      subscription { id cancelsAtPeriodEnd nextBillingDate plan status }
    }
  `),
};

export const userQuery = graphql(
  `
    query MySubscriptions_userQuery($input: UserInput!) {
      user(input: $input) {
        ...MySubscriptionsGroup
        ...MySubscriptionsPlan
        legacyPlanSize
        parent { id }
      }
    }
  `,
  [fragments.group, fragments.subscription],
);

export const cancelMutation = graphql(
  `
    mutation MySubscriptions_cancelSubscription($input: CancelSubscriptionInput!) {
      cancelSubscription(input: $input) { ...MySubscriptionsPlan }
    }
  `,
  [fragments.subscription],
);

export const removeGroupDependentMutation = graphql(
  `
    mutation MySubscriptions_removeGroupDependent($input: RemoveGroupDependentInput!) {
      removeGroupDependent(input: $input) { ...MySubscriptionsGroup }
    }
  `,
  [fragments.group],
);

export const addGroupDependentMutation = graphql(
  `
    mutation MySubscriptions_addGroupDependent($input: AddGroupDependentInput!) {
      addGroupDependent(input: $input) { ...MySubscriptionsGroup }
    }
  `,
  [fragments.group],
);

export type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;
export type Dependent = NonNullable<Member["dependents"]>[number];
