import { graphql } from "../../../graphql";

/** What stands below every entry. The app follows these fields for as long as it runs. */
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
