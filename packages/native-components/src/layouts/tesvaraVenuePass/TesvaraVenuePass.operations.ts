import { graphql, type ResultOf } from "../../graphql";

export const userQuery = graphql(`
  query TesvaraVenuePass_user($input: UserInput!) {
    user(input: $input) {
      id
      subscription { id cancelsAtPeriodEnd hasVenueAccess nextBillingDate }
    }
  }
`);

export const subscribeMutation = graphql(`
  mutation TesvaraVenuePass_subscribe($input: SubscribeInput!) {
    subscribe(input: $input) {
      id
      subscription { id cancelsAtPeriodEnd hasVenueAccess nextBillingDate }
    }
  }
`);

export const cancelMutation = graphql(`
  mutation TesvaraVenuePass_cancelSubscription($input: CancelSubscriptionInput!) {
    cancelSubscription(input: $input) {
      id
      subscription { id cancelsAtPeriodEnd hasVenueAccess }
    }
  }
`);

export type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;
export type MemberSubscription = NonNullable<Member["subscription"]>;
