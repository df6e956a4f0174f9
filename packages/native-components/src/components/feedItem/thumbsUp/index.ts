export { ThumbsUpDataLayer as ThumbsUp } from "./ThumbsUpDataLayer";
