import { Review as ReviewView } from "./Review";
import { fragments } from "./Review.fragments";

export { StarRating } from "./StarRating";

/** A member's review of a venue. */
export const Review = Object.assign(ReviewView, { fragments });
