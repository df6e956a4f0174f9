import { graphql, type ResultOf } from "../../graphql";
import { fragments } from "./actionBar/ActionBar.fragments";

/**
 * Fetches the fields that change when a member reports an entry or deletes a comment. If the response to such a change is lost,
 * these fields show whether the change succeeded.
 */
export const entryQuery = graphql(
  `
  query FeedItem_entry($input: FeedItemInput!) {
    feedItem(input: $input) { isReported ...FeedItem_comments }
  }
`,
  [fragments.comments],
);

// The mutations return the fields that they change, so that the cache is updated at once. Subscriptions deliver these fields as
// well, but not while the phone's socket is closed.

export const reportMutation = graphql(`
  mutation FeedItem_reportFeedItem($input: ReportFeedItemInput!) {
    reportFeedItem(input: $input) { id isReported }
  }
`);

export const highFiveMutation = graphql(
  `
  mutation highFiveFeedItem($input: HighFiveFeedItemInput!) {
    highFiveFeedItem(input: $input) { ...FeedItem_highFives }
  }
`,
  [fragments.highFives],
);

export const removeHighFiveMutation = graphql(
  `
  mutation removeHighFiveFromFeedItem($input: RemoveHighFiveFromFeedItemInput!) {
    removeHighFiveFromFeedItem(input: $input) { ...FeedItem_highFives }
  }
`,
  [fragments.highFives],
);

export const removeCommentMutation = graphql(
  `
  mutation removeCommentFromFeedItem($input: RemoveCommentFromFeedItemInput!) {
    removeCommentFromFeedItem(input: $input) { ...FeedItem_comments }
  }
`,
  [fragments.comments],
);

export type LatestEntry = NonNullable<ResultOf<typeof entryQuery>["feedItem"]>;
