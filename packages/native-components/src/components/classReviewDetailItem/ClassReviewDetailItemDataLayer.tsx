import { usePersonNavigation } from "../personRow";
import { ReviewDetailItem } from "./ClassReviewDetailItem";
import type { ClassReviewDetailItemReview } from "./ClassReviewDetailItem.fragments";

type ClassReviewDetailItemProps = Pick<ClassReviewDetailItemReview, "feedback" | "rating" | "user"> & {
  hideDMButton?: boolean;
  /** The viewer holds the class, and may look the reviewer up. */
  isInstructor?: boolean;
};

export const ClassReviewDetailItemDataLayer = ({
  hideDMButton = false,
  isInstructor = false,
  ...review
}: ClassReviewDetailItemProps) => {
  const { showProfile, writeMessage } = usePersonNavigation(review.user?.id);
  return (
    <ReviewDetailItem
      {...review}
      onPressAvatar={isInstructor ? showProfile : undefined}
      onPressMessage={hideDMButton ? undefined : writeMessage}
    />
  );
};
