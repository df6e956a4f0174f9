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
  /** That of the latest comment to show. */
  latestSecond: number;
  style?: StyleProp<ViewStyle>;
};

const SPACE_BEYOND_OLDEST = 50;

const styles = StyleSheet.create({
  // The list is drawn upside down.
  content: { paddingBottom: SPACE_BEYOND_OLDEST, paddingTop: 16 },
});

/** Somebody who joined has the id of a person, which may also be that of a comment. */
const getEntryKey = ({ id, isJoined }: ChatEntry): string => `${isJoined ? "joined" : "comment"} ${id}`;

/** The list asks for all its rows again whenever it moves. Those that are the same aren't drawn again. */
const Row = ({ entry, baseProps }: { entry: ChatEntry; baseProps: CommentBaseProps }) => (
  <ClassChatComment {...entry} {...baseProps} />
);

/** The entries of a chat, the newest at the bottom. */
export const ChatList = ({ comments, joinedUsers, latestSecond, style, ...baseProps }: ChatListProps) => {
  const authorizedUserId = useAuthorizedUserId();
  // The server has them by the time at which they were written, whatever second of a recording they are about.
  const newest = comments?.[0];
  return (
    <ThreadList
      contentContainerStyle={styles.content}
      data={getChatEntries(comments, latestSecond, joinedUsers)}
      keyExtractor={getEntryKey}
      newestOwnId={newest?.user?.id === authorizedUserId ? newest?.id : undefined}
      renderItem={({ item }) => <Row entry={item} baseProps={baseProps} />}
      style={style}
    />
  );
};
