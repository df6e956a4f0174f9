import { fragments } from "./AudienceRow.fragments";
import { Follower as FollowerRow } from "./Follower";
import { Subscriber as SubscriberRow } from "./Subscriber";

/** Somebody who follows the signed-in instructor. */
export const Follower = Object.assign(FollowerRow, { fragments: { user: fragments.user } });

/** Somebody who pays for the signed-in instructor's subscription. */
export const Subscriber = Object.assign(SubscriberRow, {
  fragments: { instructorSubscription: fragments.instructorSubscription },
});
