export { FeedTabDataLayer as FeedTab } from "./FeedTabDataLayer";
