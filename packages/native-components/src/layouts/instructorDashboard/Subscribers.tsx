import { Subscriber } from "../../components/audienceRow";
import { graphql } from "../../graphql";
import type { Navigation } from "../../utilities/navigation";
import { useSubscribers } from "../instructorSubscribers";
import { AudienceSection, PREVIEW_COUNT } from "./section";

export const instructorQuery = graphql(`
  query InstructorDashboard_Subscribers_instructor($input: InstructorInput!) {
    instructor(input: $input) { id instructorProducts { id } user { id firstname } }
  }
`);

const subscriptionsQuery = graphql(
  `
  query InstructorDashboard_Subscribers_instructorSubscriptionsFeed($input: InstructorSubscriptionsFeedInput!) {
    instructorSubscriptionsFeed(input: $input) {
      instructorSubscriptions { id ...Subscriber }
      total
    }
  }
`,
  [Subscriber.fragments.instructorSubscription],
);

const queries = { instructorQuery, subscriptionsQuery };

/** Shows the signed-in instructor's latest paying subscribers. */
export const Subscribers = ({ navigation }: { navigation: Navigation }) => {
  const { hasFailed, isLoading, subscribers, total } = useSubscribers({ first: PREVIEW_COUNT, queries });
  return (
    <AudienceSection
      hasFailed={hasFailed}
      isLoading={isLoading}
      name="Subscribers"
      navigation={navigation}
      title="Subscribers"
      total={total}
    >
      {/* The cached list can be longer than requested, because the screen with all subscribers adds to
          it. */}
      {subscribers.slice(0, PREVIEW_COUNT).map((subscription, index) => (
        <Subscriber
          {...subscription}
          hasMore={index + 1 < total}
          key={subscription.id}
          navigation={navigation}
        />
      ))}
    </AudienceSection>
  );
};
