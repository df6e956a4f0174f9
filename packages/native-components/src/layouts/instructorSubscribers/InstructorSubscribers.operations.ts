import { Subscriber } from "../../components/audienceRow";
import { graphql } from "../../graphql";

export const instructorQuery = graphql(`
  query InstructorDashboard_Subscribers_instructorQuery($input: InstructorInput!) {
    instructor(input: $input) { id instructorProducts { id } user { id firstname } }
  }
`);

export const subscriptionsQuery = graphql(
  `
  query InstructorDashboard_Subscribers_instructorQuery($input: InstructorSubscriptionsFeedInput!) {
    instructorSubscriptionsFeed(input: $input) {
      instructorSubscriptions { id ...Subscriber }
      total
    }
  }
`,
  [Subscriber.fragments.instructorSubscription],
);
