import { fragments } from "./ClassReviewDetailItem.fragments";
import { ClassReviewDetailItemDataLayer } from "./ClassReviewDetailItemDataLayer";

export type { ClassReviewDetailItemReview } from "./ClassReviewDetailItem.fragments";

/** One member's review of a class. */
export const ClassReviewDetailItem = Object.assign(ClassReviewDetailItemDataLayer, { fragments });
