export { useReviewPromptOnLeave } from "./useReviewPromptOnLeave";
