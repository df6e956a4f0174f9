/*
 * Shows a review as a `MonthlyRow`, with the rating as its value and a star as its right icon.
 */
import { colors } from "@quorvale/colors";
import { MonthlyRow } from "../monthlyList";
import type { ClassReviewItemReview } from "./ClassReviewItem.fragments";

const starProps = {
  rightIcon: "star",
  rightIconProps: {
    color: colors.yellow[600],
    height: 18,
    style: { marginBottom: 3, marginLeft: 3 },
    width: 18,
  },
} as const;

/**
 * Without a rating, the spread adds nothing, so the row gets neither value nor star.
 */
export const ReviewItem = ({ class: classInstance, createdTime, rating, user }: ClassReviewItemReview) => (
  <MonthlyRow
    classInstance={classInstance}
    createdTime={createdTime}
    user={user}
    {...(!!rating && { ...starProps, value: rating })}
  />
);
