export { FeedDetailsDataLayer as FeedDetails } from "./FeedDetailsDataLayer";
