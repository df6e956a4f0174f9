import type { Conversation, ConversationsFeed } from "./DirectMessages.operations";

const getLatestMessageTime = ({ latestMessage }: Conversation): number => latestMessage?.createdTime ?? 0;

/** Sorts the conversations by their latest message, newest first. */
export const sortConversations = (feed: ConversationsFeed | undefined): Conversation[] =>
  [...(feed?.conversations ?? [])].sort(
    (first, second) => getLatestMessageTime(second) - getLatestMessageTime(first),
  );
