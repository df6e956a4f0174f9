/*
 * Passes a subscription's user and start time to the shared row, without a crown. A null user is
 * passed on as it is.
 */
import { AudienceRow, type AudienceRowProps } from "./AudienceRow";
import type { AudienceSubscriber } from "./AudienceRow.fragments";

type SubscriberProps = AudienceRowProps & Pick<AudienceSubscriber, "subscribedAtTime" | "user">;

export const Subscriber = ({ hasMore, navigation, subscribedAtTime, user }: SubscriberProps) => (
  <AudienceRow hasMore={hasMore} navigation={navigation} startTime={subscribedAtTime} user={user} />
);
