import { graphql, type ResultOf } from "../../graphql";

/** What an instructor sells. The button and the screen where it is bought ask alike. */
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
 * A member's subscriptions to instructors. Every change of them answers with these fields: the class page, too, learns from
 * the cache what the member may watch.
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
