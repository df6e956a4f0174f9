export {
  EMPTY_ROUTING_INFO,
  LeaveReviewModalContext,
  type LeaveReviewModalContextValue,
  type PostSurveyRouting,
  type ReviewedClass,
  ROUTING_TYPES,
} from "./LeaveReviewModalContext";
