/*
 * Buys the subscription and selects the subscribe button's fragment, so the response carries the
 * fields that the button reads.
 */
import { fragments } from "../../components/subscribeButton";
import { graphql } from "../../graphql";

export const subscribeToInstructorMutation = graphql(
  `
    mutation SubscribeButton_subscribeToInstructorMutation($input: SubscribeToInstructorInput!) {
      subscribeToInstructor(input: $input) { ...SubscribeButton }
    }
  `,
  [fragments.user],
);
