import { graphql, type ResultOf } from "../../graphql";
import { FeedItem } from "../feedItem";

export const feedQuery = graphql(
  `
    query feedFeed($input: FeedFeedInput!) {
      feedFeed(input: $input) { feed { id isReported ...FeedItem } }
    }
  `,
  [FeedItem.fragments.feed],
);

export type FeedEntries = NonNullable<NonNullable<ResultOf<typeof feedQuery>["feedFeed"]>["feed"]>;

// Each event of the following subscriptions refetches the feed.

export const feedItemAddedSubscription = graphql(`
  subscription feed_feedItemAdded {
    feedItemAdded { id }
  }
`);

export const friendRequestAcceptedSubscription = graphql(`
  subscription feed_friendRequestAccepted {
    friendRequestAccepted { id }
  }
`);

export const unfriendedSubscription = graphql(`
  subscription feed_unfriended {
    unfriended { id }
  }
`);
