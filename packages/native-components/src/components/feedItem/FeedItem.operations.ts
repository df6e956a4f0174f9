import { graphql } from "../../graphql";
import { fragments } from "./actionBar/ActionBar.fragments";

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
