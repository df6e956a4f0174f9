import { graphql, type ResultOf } from "../../graphql";

/**
 * Another file refetches this query by name when messages are marked as seen. The cache can't update
 * `latestMessage` by itself, because the message has no id here.
 */
export const directMessagesFeedQuery = graphql(`
  query DirectMessages_directMessageConversationsFeed($input: DirectMessageConversationsFeedInput!) {
    directMessageConversationsFeed(input: $input) {
      conversations {
        id
        latestMessage {
          createdTime
          message
          recipient { id firstname lastname photo }
          seenTime
          sender { id firstname lastname photo }
        }
      }
      total
    }
  }
`);

/** Reports new messages to or from the member. `input` must contain the member's own id. */
export const directMessageSentSubscription = graphql(`
  subscription DirectMessages_directMessageSent($input: DirectMessageSentInput!) {
    directMessageSent(input: $input) { id }
  }
`);

export type ConversationsFeed = NonNullable<
  ResultOf<typeof directMessagesFeedQuery>["directMessageConversationsFeed"]
>;
export type Conversation = NonNullable<ConversationsFeed["conversations"]>[number];
