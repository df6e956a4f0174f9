export { EventProfileReviewsDataLayer as EventProfileReviews } from "./EventProfileReviewsDataLayer";
