import { Review as ReviewView } from "./Review";
import { fragments } from "./Review.fragments";

/** What one member says about a venue. */
export const Review = Object.assign(ReviewView, { fragments });
