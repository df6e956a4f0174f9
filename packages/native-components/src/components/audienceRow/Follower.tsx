/*
 * Adapts a user from the follower fragment to the shared row. Fields that the destructuring
 * doesn't name stay together as `user`, and an unknown subscription state means no crown.
 */
import { AudienceRow, type AudienceRowProps } from "./AudienceRow";
import type { AudienceFollower } from "./AudienceRow.fragments";

type FollowerProps = AudienceFollower & AudienceRowProps;

export const Follower = ({
  hasInstructorSubscription,
  hasMore,
  navigation,
  subscribedTime,
  ...user
}: FollowerProps) => (
  <AudienceRow
    hasCrown={hasInstructorSubscription ?? false}
    hasMore={hasMore}
    navigation={navigation}
    startTime={subscribedTime}
    user={user}
  />
);
