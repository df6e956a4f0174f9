import { fragments } from "./FeedItem.fragments";
import { FeedItemDataLayer } from "./FeedItemDataLayer";

export { Comment } from "./comment";
export type { FeedEntry } from "./FeedItem.fragments";
export { PhotoModal } from "./imageSlider";

/** An entry in the feed, for example a member's visit to a venue: `<FeedItem item={entry} />`. */
export const FeedItem = Object.assign(FeedItemDataLayer, { fragments });
