import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useAuthorizedUserId } from "../../hooks/member";
import { ThreadList } from "../threadList";
import { type ChatEntry, type Comments, getChatEntries, type JoinedUser } from "./ClassChat.utils";
import { ClassChatComment, type ClassChatCommentProps } from "./ClassChatComment";

type CommentBaseProps = Pick<
  ClassChatCommentProps,
  "instructorName" | "rightAligned" | "shouldAllowWideScreen"
>;

type ChatListProps = CommentBaseProps & {
  comments: Comments;
  joinedUsers?: readonly JoinedUser[];
  /** The chat shows comments up to this second of the class. */
  latestSecond: number;
  style?: StyleProp<ViewStyle>;
};

const SPACE_BEYOND_OLDEST = 50;

const styles = StyleSheet.create({
  // The list is inverted, so `paddingBottom` is the space above the oldest entry.
  content: { paddingBottom: SPACE_BEYOND_OLDEST, paddingTop: 16 },
});

/**
 * Returns a unique key. The id alone isn't unique: the entry of a user who joined has that user's id, and a comment may have the
 * same one.
 */
const getEntryKey = ({ id, isJoined }: ChatEntry): string => `${isJoined ? "joined" : "comment"} ${id}`;

/**
 * Separate component, so that unchanged rows don't render again: the list calls `renderItem` for all rows whenever it scrolls.
 */
const ChatRow = ({ entry, baseProps }: { entry: ChatEntry; baseProps: CommentBaseProps }) => (
  <ClassChatComment {...entry} {...baseProps} />
);

/** The entries of a chat, with the newest at the bottom. */
export const ChatList = ({ comments, joinedUsers, latestSecond, style, ...baseProps }: ChatListProps) => {
  const authorizedUserId = useAuthorizedUserId();
  // The server sorts comments by the time when they were written, so the first one is the newest. The chat itself sorts them by
  // the second of the recording that they refer to.
  const newest = comments?.[0];
  return (
    <ThreadList
      contentContainerStyle={styles.content}
      data={getChatEntries(comments, latestSecond, joinedUsers)}
      keyExtractor={getEntryKey}
      newestOwnId={newest?.user?.id === authorizedUserId ? newest?.id : undefined}
      renderItem={({ item }) => <ChatRow entry={item} baseProps={baseProps} />}
      style={style}
    />
  );
};
