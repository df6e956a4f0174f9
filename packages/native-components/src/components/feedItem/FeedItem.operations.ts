import { graphql, type ResultOf } from "../../graphql";
import { fragments } from "./actionBar/ActionBar.fragments";

/** Tells of a report or a deletion whose answer got lost. */
export const entryQuery = graphql(
  `
  query FeedItem_entry($input: FeedItemInput!) {
    feedItem(input: $input) { isReported ...FeedItem_comments }
  }
`,
  [fragments.comments],
);

// The answers bring what they change, for a phone whose socket is closed.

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
