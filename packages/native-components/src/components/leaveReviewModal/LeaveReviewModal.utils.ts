import type { VariablesOf } from "../../graphql";
import type { leaveReviewMutation, ReviewedClassDetails } from "./LeaveReviewModal.operations";

/** What the form asks for. A rating is 0 or null while none was chosen. */
export type Review = Required<Omit<VariablesOf<typeof leaveReviewMutation>["input"], "classId">>;

export const getStoredReview = (review: ReviewedClassDetails["review"] | undefined): Review => ({
  classRating: review ? review.rating : 0,
  feedback: review?.feedback ?? "",
  streamQualityRating: review ? review.streamQualityRating : 0,
  venueRating: 0,
});

/** Whoever is this pleased is asked to rate the app as well. */
export const getIsDelighted = ({ classRating, streamQualityRating, venueRating }: Review): boolean =>
  classRating === 5 && (streamQualityRating === 5 || venueRating === 5);
