export { LeaveReviewModal } from "./LeaveReviewModal";
export { sendNullReview } from "./sendNullReview";
