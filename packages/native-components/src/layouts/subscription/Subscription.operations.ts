/*
 * Defines the GraphQL operations of the plan page and derives its data types from them, so a
 * changed selection also changes `Member` and `ReferringInstructor`. The mutations select fields
 * that `userQuery` reads as well, along with the `id`s by which Apollo's cache matches objects by
 * default.
 */
import { graphql, type ResultOf } from "../../graphql";

export const userQuery = graphql(`
  query Subscription_user($input: UserInput!) {
    user(input: $input) { id hasBillingAccount hasTrialedPreviously subscription { id plan status } }
  }
`);

export const instructorByUrlSlugQuery = graphql(`
  query Subscription_instructorByUrlSlug($input: InstructorByUrlSlugInput!) {
    instructorByUrlSlug(input: $input) {
      id
      user { id firstname lastname photo }
    }
  }
`);

export const subscribeMutation = graphql(`
  mutation Subscription_subscribe($input: SubscribeInput!) {
    subscribe(input: $input) { id hasTrialedPreviously subscription { id plan status } }
  }
`);

export const cancelMutation = graphql(`
  mutation MySubscriptions_cancelSubscription($input: CancelSubscriptionInput!) {
    cancelSubscription(input: $input) { id subscription { id status } }
  }
`);

/**
 * A missing user has to be handled before a value can be passed as `Member`. Its `subscription`
 * can still be null.
 */
export type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;
export type ReferringInstructor = NonNullable<
  ResultOf<typeof instructorByUrlSlugQuery>["instructorByUrlSlug"]
>;
