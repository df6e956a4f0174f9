export { ReviewClassDataLayer as ReviewClass } from "./ReviewClassDataLayer";
