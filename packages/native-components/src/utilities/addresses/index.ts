export { addImageParams } from "./addImageParams";
export { appendQueryParams } from "./appendQueryParams";
