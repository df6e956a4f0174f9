import { findInstructorSubscription } from "../../utilities/plans";
import { formatLongDate } from "../../utilities/times";
import type { StatsUser } from "./InstructorUserProfile.fragments";

/** Returns when the member started to pay the instructor, or a text if they don't. Returns null if the date is unknown. */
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
