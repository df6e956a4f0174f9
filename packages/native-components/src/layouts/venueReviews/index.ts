export { VenueReviewsDataLayer as VenueReviews } from "./VenueReviewsDataLayer";
