import { Review as ReviewView } from "./Review";
import { fragments } from "./Review.fragments";

export { StarRating } from "./StarRating";

/** What one member says about a venue. */
export const Review = Object.assign(ReviewView, { fragments });
