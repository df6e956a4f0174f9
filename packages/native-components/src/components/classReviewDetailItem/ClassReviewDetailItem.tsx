/*
 * Renders a review as the content of a `PersonRow`, which gets the user and the press handlers
 * unchanged.
 */
import type { ComponentProps } from "react";
import { PersonRow } from "../personRow";
import { ReviewStars } from "../reviewStars";
import { Text } from "../text";
import type { ClassReviewDetailItemReview } from "./ClassReviewDetailItem.fragments";
import { styles } from "./ClassReviewDetailItem.styles";

type ReviewDetailItemProps = Pick<ClassReviewDetailItemReview, "feedback" | "rating" | "user"> &
  Pick<ComponentProps<typeof PersonRow>, "onPressAvatar" | "onPressMessage">;

/**
 * `!!` turns a null or zero rating into `false`, which React skips. A bare 0 would be rendered as
 * text.
 */
export const ReviewDetailItem = ({ feedback, rating, ...person }: ReviewDetailItemProps) => (
  <PersonRow {...person}>
    {!!rating && <ReviewStars rating={rating} size={14} style={styles.stars} />}
    {!!feedback && <Text size="body2" style={styles.feedback}>{`“${feedback}”`}</Text>}
  </PersonRow>
);
