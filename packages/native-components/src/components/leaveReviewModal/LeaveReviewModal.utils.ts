import type { VariablesOf } from "../../graphql";
import { isSameText } from "../../utilities/texts";
import type { leaveReviewMutation, ReviewedClassDetails } from "./LeaveReviewModal.operations";

/** The fields of the review form. A rating is 0 or null until the member chooses one. */
export type Review = Required<Omit<VariablesOf<typeof leaveReviewMutation>["input"], "classId">>;

export const getReviewFormValues = (review: ReviewedClassDetails["review"] | undefined): Review => ({
  classRating: review ? review.rating : 0,
  feedback: review?.feedback ?? "",
  streamQualityRating: review ? review.streamQualityRating : 0,
  venueRating: 0,
});

/**
 * Whether the server has stored the review that was sent. The stored review has no venue rating to compare.
 */
export const isReviewSaved = (stored: ReviewedClassDetails["review"], sent: Review): boolean =>
  (stored?.rating || 0) === (sent.classRating || 0) &&
  (stored?.streamQualityRating || 0) === (sent.streamQualityRating || 0) &&
  isSameText(stored?.feedback, sent.feedback ?? "");

/** Whether the ratings are so good that the member is asked to rate the app as well. */
export const hasTopRatings = ({ classRating, streamQualityRating, venueRating }: Review): boolean =>
  classRating === 5 && (streamQualityRating === 5 || venueRating === 5);
