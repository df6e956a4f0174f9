import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useAuthorizedUserId } from "../../hooks/member";
import { ThreadList } from "../threadList";
import { type ChatEntry, type Comments, getChatEntries, type JoinedUser } from "./ClassChat.utils";
import { ClassChatComment, type ClassChatCommentProps } from "./ClassChatComment";
import { KeyboardDismissArea, type TouchProps } from "./comments/KeyboardDismissArea";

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
  /** Set this if the list is inside a `KeyboardDismissArea`. */
  touchProps?: TouchProps;
};

type ChatRowProps = Pick<ChatListProps, "touchProps"> & { entry: ChatEntry; baseProps: CommentBaseProps };

const SPACE_BEYOND_OLDEST = 50;

const styles = StyleSheet.create({
  // The list is inverted, so `paddingBottom` is the space above the oldest entry.
  content: { paddingBottom: SPACE_BEYOND_OLDEST, paddingTop: 16 },
});

/**
 * Returns a unique key. The id isn't enough, because a comment and a user who joined may have the same one.
 */
const getEntryKey = ({ id, isJoined }: ChatEntry): string => `${isJoined ? "joined" : "comment"} ${id}`;

/**
 * Keep this a separate component, so that React can skip unchanged rows. The list calls `renderItem` for
 * every row whenever it scrolls.
 */
const ChatRow = ({ entry, baseProps, touchProps }: ChatRowProps) => {
  const comment = <ClassChatComment {...entry} {...baseProps} />;
  // An iPhone doesn't scroll a list while a view around it handles the touch. So each entry handles its own.
  return touchProps ? <KeyboardDismissArea {...touchProps}>{comment}</KeyboardDismissArea> : comment;
};

/** The entries of a chat, with the newest at the bottom. */
export const ChatList = ({
  comments,
  joinedUsers,
  latestSecond,
  style,
  touchProps,
  ...baseProps
}: ChatListProps) => {
  const authorizedUserId = useAuthorizedUserId();
  // The server returns the comment that was written last first. The list below has another order: by the
  // second of the recording.
  const newest = comments?.[0];
  return (
    <ThreadList
      contentContainerStyle={styles.content}
      data={getChatEntries(comments, latestSecond, joinedUsers)}
      keyExtractor={getEntryKey}
      newestOwnId={newest?.user?.id === authorizedUserId ? newest?.id : undefined}
      renderItem={({ item }) => <ChatRow entry={item} baseProps={baseProps} touchProps={touchProps} />}
      style={style}
    />
  );
};
