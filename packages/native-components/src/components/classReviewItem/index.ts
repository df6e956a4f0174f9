import { fragments } from "./ClassReviewItem.fragments";
import { ReviewItem as ReviewItemView } from "./ReviewItem";

/** A row with a member's star rating for one of the signed-in instructor's classes. */
export const ReviewItem = Object.assign(ReviewItemView, { fragments });
