import { FeedItem } from "../../components/feedItem";
import { fragments } from "../../components/feedItem/actionBar/ActionBar.fragments";
import { graphql } from "../../graphql";

export const feedItemQuery = graphql(
  `
    query feedItem($input: FeedItemInput!) {
      feedItem(input: $input) { id ...FeedItem }
    }
  `,
  [FeedItem.fragments.feed],
);

/** The response contains all comments of the entry, including the new one. */
export const addCommentMutation = graphql(
  `
    mutation addCommentToFeedItem($input: AddCommentToFeedItemInput!) {
      addCommentToFeedItem(input: $input) { ...FeedItem_comments }
    }
  `,
  [fragments.comments],
);
