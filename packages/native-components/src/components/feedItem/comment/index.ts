export { CommentDataLayer as Comment } from "./CommentDataLayer";
