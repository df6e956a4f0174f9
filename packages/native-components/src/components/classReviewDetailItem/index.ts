import { fragments } from "./ClassReviewDetailItem.fragments";
import { ClassReviewDetailItemDataLayer } from "./ClassReviewDetailItemDataLayer";

/** What one member says about a class. */
export const ClassReviewDetailItem = Object.assign(ClassReviewDetailItemDataLayer, { fragments });
