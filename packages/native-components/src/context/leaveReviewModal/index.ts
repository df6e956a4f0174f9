export { LeaveReviewModalContext, ROUTING_TYPES } from "./LeaveReviewModalContext";
