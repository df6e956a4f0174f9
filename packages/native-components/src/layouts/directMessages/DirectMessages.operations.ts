import { graphql, type ResultOf } from "../../graphql";

/** Whoever reads a message asks for it again, by this name: the latest messages are kept within their conversations. */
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

/** With the member's own id it tells of every message to or from them. */
export const directMessageSentSubscription = graphql(`
  subscription DirectMessages_directMessageSent($input: DirectMessageSentInput!) {
    directMessageSent(input: $input) { id }
  }
`);

export type ConversationsFeed = NonNullable<
  ResultOf<typeof directMessagesFeedQuery>["directMessageConversationsFeed"]
>;
export type Conversation = NonNullable<ConversationsFeed["conversations"]>[number];
