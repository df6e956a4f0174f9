export { useClassReview } from "./useClassReview";
