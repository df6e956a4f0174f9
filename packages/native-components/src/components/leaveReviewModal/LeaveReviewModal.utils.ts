import type { VariablesOf } from "../../graphql";
import { isSameText } from "../../utilities/texts";
import type { leaveReviewMutation, ReviewedClassDetails } from "./LeaveReviewModal.operations";

/** What the form asks for. A rating is 0 or null while none was chosen. */
export type Review = Required<Omit<VariablesOf<typeof leaveReviewMutation>["input"], "classId">>;

export const getReviewInput = (review: ReviewedClassDetails["review"] | undefined): Review => ({
  classRating: review ? review.rating : 0,
  feedback: review?.feedback ?? "",
  streamQualityRating: review ? review.streamQualityRating : 0,
  venueRating: 0,
});

/** Whether the server has the review as the form sends it. A venue's rating is no part of the stored one. */
export const isReviewSaved = (stored: ReviewedClassDetails["review"], sent: Review): boolean =>
  (stored?.rating || 0) === (sent.classRating || 0) &&
  (stored?.streamQualityRating || 0) === (sent.streamQualityRating || 0) &&
  isSameText(stored?.feedback, sent.feedback ?? "");

/** Whoever is this pleased is asked to rate the app as well. */
export const hasTopRatings = ({ classRating, streamQualityRating, venueRating }: Review): boolean =>
  classRating === 5 && (streamQualityRating === 5 || venueRating === 5);
