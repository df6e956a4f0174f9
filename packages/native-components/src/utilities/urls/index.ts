export { addImageParams } from "./addImageParams";
export { appendQueryParams } from "./appendQueryParams";
export { getInstructorPageUrl } from "./getInstructorPageUrl";
export { getSquarePhotoUrl } from "./getSquarePhotoUrl";
export { getVenueBookingUrl } from "./getVenueBookingUrl";
export { getVisitPhotoUrl } from "./getVisitPhotoUrl";
export { streamServerUrl } from "./streamServerUrl";
