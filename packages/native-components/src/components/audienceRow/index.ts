import { fragments } from "./AudienceRow.fragments";
import { Follower as FollowerRow } from "./Follower";
import { Subscriber as SubscriberRow } from "./Subscriber";

/** A row for a follower of the signed-in instructor. */
export const Follower = Object.assign(FollowerRow, { fragments: { user: fragments.user } });

/** A row for a member who pays for a subscription to the signed-in instructor. */
export const Subscriber = Object.assign(SubscriberRow, {
  fragments: { instructorSubscription: fragments.instructorSubscription },
});
