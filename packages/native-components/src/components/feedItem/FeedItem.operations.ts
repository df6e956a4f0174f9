import { graphql, type ResultOf } from "../../graphql";
import { fragments } from "./actionBar/ActionBar.fragments";

/**
 * Fetches the fields that change when a member reports an entry or deletes a comment. If the response to such
 * a change was lost, they show whether it succeeded.
 */
export const entryQuery = graphql(
  `
  query FeedItem_entry($input: FeedItemInput!) {
    feedItem(input: $input) { isReported ...FeedItem_comments }
  }
`,
  [fragments.comments],
);

// The mutations return the changed fields, so that the cache is updated at once. Subscriptions only deliver
// them while the phone's socket is open.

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
