import type { Conversation, ConversationsFeed } from "./DirectMessages.operations";

const getLatestMessageTime = ({ latestMessage }: Conversation): number => latestMessage?.createdTime ?? 0;

/** The one with the latest message first. */
export const sortConversations = (feed: ConversationsFeed | undefined): Conversation[] =>
  [...(feed?.conversations ?? [])].sort(
    (first, second) => getLatestMessageTime(second) - getLatestMessageTime(first),
  );
