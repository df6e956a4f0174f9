import { graphql, type ResultOf } from "../../graphql";

/**
 * This query is refetched by name when messages are marked as seen. The cache can't update `latestMessage` by itself, because the
 * message has no id here and is stored as a part of its conversation.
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

/** Reports every message to or from the member, if `input` contains the member's own id. */
export const directMessageSentSubscription = graphql(`
  subscription DirectMessages_directMessageSent($input: DirectMessageSentInput!) {
    directMessageSent(input: $input) { id }
  }
`);

export type ConversationsFeed = NonNullable<
  ResultOf<typeof directMessagesFeedQuery>["directMessageConversationsFeed"]
>;
export type Conversation = NonNullable<ConversationsFeed["conversations"]>[number];
