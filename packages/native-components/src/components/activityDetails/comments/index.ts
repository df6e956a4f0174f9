export { CommentsDataLayer as Comments } from "./CommentsDataLayer";
