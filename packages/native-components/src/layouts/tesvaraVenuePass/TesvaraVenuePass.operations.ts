/*
 * Defines the query for a member and the mutations that start and cancel their subscription. Both
 * mutations select ids along with the changed fields, so a normalized cache can update the member
 * that the query reads.
 */
import { graphql, type ResultOf } from "../../graphql";

export const userQuery = graphql(`
  query TesvaraVenuePass_user($input: UserInput!) {
    user(input: $input) {
      id
      hasTrialedPreviously
      subscription { id cancelsAtPeriodEnd hasVenueAccess nextBillingDate status }
    }
  }
`);

export const subscribeMutation = graphql(`
  mutation TesvaraVenuePass_subscribe($input: SubscribeInput!) {
    subscribe(input: $input) {
      id
      hasTrialedPreviously
      subscription { id cancelsAtPeriodEnd hasVenueAccess nextBillingDate status }
    }
  }
`);

/**
 * The selection leaves out `nextBillingDate`, so this response brings no new date.
 */
export const cancelMutation = graphql(`
  mutation TesvaraVenuePass_cancelSubscription($input: CancelSubscriptionInput!) {
    cancelSubscription(input: $input) {
      id
      subscription { id cancelsAtPeriodEnd hasVenueAccess status }
    }
  }
`);

export type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;
export type MemberSubscription = NonNullable<Member["subscription"]>;
