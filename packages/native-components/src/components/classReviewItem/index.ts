import { fragments } from "./ClassReviewItem.fragments";
import { ReviewItem as ReviewItemView } from "./ReviewItem";

/** A row with the star rating that a member gave to one of the signed-in instructor's classes. */
export const ReviewItem = Object.assign(ReviewItemView, { fragments });
