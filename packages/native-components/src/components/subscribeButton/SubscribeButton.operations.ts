import { graphql, type ResultOf } from "../../graphql";

/** The subscription that an instructor sells. The button and the purchase screen share this query. */
export const instructorQuery = graphql(`
  query SubscribeButton_instructorQuery($input: InstructorInput!) {
    instructor(input: $input) {
      id
      instructorProducts { id price }
      urlSlug
      user { id firstname }
    }
  }
`);

/**
 * The member's subscriptions to instructors. Every mutation that changes them returns these fields to update
 * the cache. The class page reads there which classes the member may watch.
 */
export const fragments = {
  user: graphql(`
    fragment SubscribeButton on User {
      id
      instructorSubscriptions {
        id
        cancelsAtPeriodEnd
        currentPeriodEndTime
        instructorProduct { id instructor { id } }
        status
      }
    }
  `),
};

export const userQuery = graphql(
  `
    query SubscribeButton_userQuery($input: UserInput!) {
      user(input: $input) { ...SubscribeButton }
    }
  `,
  [fragments.user],
);

export const cancelMutation = graphql(
  `
    mutation SubscribeButton_cancelInstructorSubscription($input: CancelInstructorSubscriptionInput!) {
      cancelInstructorSubscription(input: $input) { ...SubscribeButton }
    }
  `,
  [fragments.user],
);

export const renewMutation = graphql(
  `
    mutation SubscribeButton_renewInstructorSubscription($input: RenewInstructorSubscriptionInput!) {
      renewInstructorSubscription(input: $input) { ...SubscribeButton }
    }
  `,
  [fragments.user],
);

type Instructor = NonNullable<ResultOf<typeof instructorQuery>["instructor"]>;
export type InstructorProduct = NonNullable<Instructor["instructorProducts"]>[number];
export type InstructorSubscription = NonNullable<
  ResultOf<typeof fragments.user>["instructorSubscriptions"]
>[number];
