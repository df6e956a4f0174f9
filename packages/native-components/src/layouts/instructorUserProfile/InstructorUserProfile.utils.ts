import { findInstructorSubscription } from "../../utilities/plans";
import { formatLongDate } from "../../utilities/times";
import type { StatsUser } from "./InstructorUserProfile.fragments";

/**
 * Returns the date on which the member subscribed to the instructor, or "Not subscribed to you". Returns null
 * if the date is unknown.
 */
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
