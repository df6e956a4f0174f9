import type { Conversation, ConversationsFeed } from "./DirectMessages.operations";

const getTime = ({ latestMessage }: Conversation): number => latestMessage?.createdTime ?? 0;

/** The one with the latest message first. */
export const sortConversations = (feed: ConversationsFeed | undefined): Conversation[] =>
  [...(feed?.conversations ?? [])].sort((first, second) => getTime(second) - getTime(first));
