export { ThumbsUp } from "./ThumbsUp";
