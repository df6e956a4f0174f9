export { addImageParams } from "./addImageParams";
export { appendQueryParams } from "./appendQueryParams";
export { streamServerAddress } from "./streamServerAddress";
