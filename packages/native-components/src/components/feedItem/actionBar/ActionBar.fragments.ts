import { graphql } from "../../../graphql";

/**
 * The fields that are shown below every entry. `AppSubscriptions` subscribes to their changes for as long as
 * the app runs.
 */
export const fragments = {
  comments: graphql(`
    fragment FeedItem_comments on FeedItem {
      id
      comments { id comment createdTime user { id firstname lastname photo } }
    }
  `),
  highFives: graphql(`
    fragment FeedItem_highFives on FeedItem { id highFives { id user { id } } }
  `),
};
