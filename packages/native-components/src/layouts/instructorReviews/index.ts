export { InstructorReviewsDataLayer as InstructorReviews } from "./InstructorReviewsDataLayer";
