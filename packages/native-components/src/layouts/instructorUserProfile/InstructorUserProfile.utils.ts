import { findInstructorSubscription } from "../../utilities/plans";
import { formatLongDate } from "../../utilities/times";
import type { StatsUser } from "./InstructorUserProfile.fragments";

/** Since when the member pays the instructor. Null when they pay and it isn't known since when. */
export const getSubscribedTimeText = ({
  authorizedUserId,
  hasInstructorSubscription,
  instructorSubscriptions,
}: Pick<StatsUser, "hasInstructorSubscription" | "instructorSubscriptions"> & {
  authorizedUserId: number | null;
}): string | null => {
  if (!hasInstructorSubscription) return "Not subscribed to you";
  const subscription = findInstructorSubscription(authorizedUserId, instructorSubscriptions);
  return subscription?.subscribedAtTime == null ? null : formatLongDate(subscription.subscribedAtTime);
};
