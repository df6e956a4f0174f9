export { addImageParams } from "./addImageParams";
export { appendQueryParams } from "./appendQueryParams";
export { getInstructorPage } from "./getInstructorPage";
export { getSquarePhoto } from "./getSquarePhoto";
export { getVenueSite } from "./getVenueSite";
export { getVisitPhoto } from "./getVisitPhoto";
export { streamServerAddress } from "./streamServerAddress";
