import { graphql } from "../../graphql";

// The answers bring what they change, for a phone whose socket is closed.

export const reportMutation = graphql(`
  mutation FeedItem_reportFeedItem($input: ReportFeedItemInput!) {
    reportFeedItem(input: $input) { id isReported }
  }
`);

export const highFiveMutation = graphql(`
  mutation highFiveFeedItem($input: HighFiveFeedItemInput!) {
    highFiveFeedItem(input: $input) { id highFives { id user { id } } }
  }
`);

export const removeHighFiveMutation = graphql(`
  mutation removeHighFiveFromFeedItem($input: RemoveHighFiveFromFeedItemInput!) {
    removeHighFiveFromFeedItem(input: $input) { id highFives { id user { id } } }
  }
`);

export const removeCommentMutation = graphql(`
  mutation removeCommentFromFeedItem($input: RemoveCommentFromFeedItemInput!) {
    removeCommentFromFeedItem(input: $input) {
      id
      comments { id comment createdTime user { id firstname lastname photo } }
    }
  }
`);
