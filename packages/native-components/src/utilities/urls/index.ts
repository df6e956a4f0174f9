export { addImageParams } from "./addImageParams";
export { appendQueryParams } from "./appendQueryParams";
export { getInstructorPage } from "./getInstructorPage";
export { getSquarePhoto } from "./getSquarePhoto";
export { getVenueBookingUrl } from "./getVenueBookingUrl";
export { getVisitPhoto } from "./getVisitPhoto";
export { streamServerUrl } from "./streamServerUrl";
