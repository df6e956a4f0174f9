import { fragments } from "./ClassReviewItem.fragments";
import { ReviewItem as ReviewItemView } from "./ReviewItem";

/** The star rating that a member gave one of the signed-in instructor's classes. */
export const ReviewItem = Object.assign(ReviewItemView, { fragments });
