export { addImageParams } from "./addImageParams";
export { appendQueryParams } from "./appendQueryParams";
export { getInstructorPage } from "./getInstructorPage";
export { streamServerAddress } from "./streamServerAddress";
