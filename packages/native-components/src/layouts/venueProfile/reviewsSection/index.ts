import { ReviewsSection as ReviewsSectionView } from "./ReviewsSection";
import { fragments } from "./ReviewsSection.fragments";

export const ReviewsSection = Object.assign(ReviewsSectionView, { fragments });
