/*
 * Connects a review to navigation. `usePersonNavigation` supplies the actions for the reviewer,
 * and an action that the viewer shouldn't have is passed on as undefined.
 */
import { usePersonNavigation } from "../personRow";
import { ReviewDetailItem } from "./ClassReviewDetailItem";
import type { ClassReviewDetailItemReview } from "./ClassReviewDetailItem.fragments";

type ClassReviewDetailItemProps = Pick<ClassReviewDetailItemReview, "feedback" | "rating" | "user"> & {
  /**
   * Removes the message action, even if `isInstructor` is true.
   */
  hideDMButton?: boolean;
  /** Whether the signed-in user teaches the class. Only then can they open the reviewer's profile. */
  isInstructor?: boolean;
};

export const ClassReviewDetailItemDataLayer = ({
  hideDMButton = false,
  isInstructor = false,
  ...review
}: ClassReviewDetailItemProps) => {
  // Hooks can't be called conditionally, so this runs even if neither action is used.
  const { showProfile, writeMessage } = usePersonNavigation(review.user?.id);
  return (
    <ReviewDetailItem
      {...review}
      onPressAvatar={isInstructor ? showProfile : undefined}
      onPressMessage={hideDMButton ? undefined : writeMessage}
    />
  );
};
