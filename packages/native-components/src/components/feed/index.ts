export { FeedDataLayer as Feed } from "./FeedDataLayer";
