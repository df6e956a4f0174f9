export { InstructorLeaveReview } from "./InstructorLeaveReview";
export { VenueLeaveReview } from "./VenueLeaveReview";
