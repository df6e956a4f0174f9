import { fragments } from "./ClassReviewDetailItem.fragments";
import { ClassReviewDetailItemDataLayer } from "./ClassReviewDetailItemDataLayer";

export type { ClassReviewDetailItemReview } from "./ClassReviewDetailItem.fragments";

/** What one member says about a class. */
export const ClassReviewDetailItem = Object.assign(ClassReviewDetailItemDataLayer, { fragments });
