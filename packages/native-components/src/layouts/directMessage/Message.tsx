import { colors } from "@quorvale/colors";
import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { Text } from "../../components/text";
import { VisuallyHidden } from "../../components/visuallyHidden";
import { useThemeStyles } from "../../hooks/useTheme";
import { useToday } from "../../hooks/useToday";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";
import { formatMessageTime } from "../../utilities/times";
import type { DirectMessageRecord } from "./DirectMessage.operations";

const stylesheets = createStylesheets({
  template: {
    bubble: { backgroundColor: "border" },
    bubbleOwn: { backgroundColor: colors.blue[900] },
  },
  main: {
    bubble: {
      borderRadius: 17,
      flexShrink: 1,
      marginLeft: 7,
      // Leaves 63 points for the sender's picture and the space around the bubble.
      maxWidth: SCREEN_WIDTH * 0.75 - 63,
      paddingHorizontal: 13,
      paddingVertical: 7,
    },
    date: { marginVertical: 24, opacity: 0.6, textAlign: "center" },
    message: { paddingTop: 12 },
    row: {
      alignSelf: "flex-start",
      flexDirection: "row",
      maxWidth: "75%",
      paddingLeft: SCREEN_PADDING,
    },
    rowOwn: { alignSelf: "flex-end", paddingLeft: 0, paddingRight: SCREEN_PADDING },
    textOwn: { color: colors.white[900] },
  },
});

const { main } = stylesheets;

/** The date appears between two messages if the pause between them is longer than this. In seconds. */
const MAX_GAP_SECONDS = 300;

/**
 * Returns whether to show the date above a message. It appears after a pause in the conversation, and above
 * the oldest message.
 */
export const getShouldShowDate = ({
  createdTime,
  index,
  messages,
}: {
  createdTime: number | null;
  index: number;
  /** Newest first. */
  messages: readonly Pick<DirectMessageRecord, "createdTime">[];
}): boolean => {
  const olderMessage = messages[index + 1];
  if (!olderMessage) return true;
  return (
    createdTime !== null &&
    olderMessage.createdTime !== null &&
    createdTime - olderMessage.createdTime > MAX_GAP_SECONDS
  );
};

const MessageDate = ({ createdTime }: { createdTime: number }) => (
  <Text size="finePrint" style={main.date}>
    {formatMessageTime(createdTime, useToday())}
  </Text>
);

type MessageProps = Pick<DirectMessageRecord, "createdTime" | "message" | "sender"> & {
  authorizedUserId: number | null;
  /** Position of the message in `messages`. */
  index: number;
  /** All loaded messages of the thread, newest first. */
  messages: readonly DirectMessageRecord[];
};

/** One message of a thread: the member's own on the right, the other user's on the left. */
export const Message = ({
  authorizedUserId,
  createdTime,
  index,
  message,
  messages,
  sender,
}: MessageProps) => {
  const themed = useThemeStyles(stylesheets);
  const isOwn = authorizedUserId !== null && authorizedUserId === sender?.id;
  const senderName = isOwn ? "You" : getFullname(sender);
  return (
    <View style={main.message}>
      {createdTime !== null && getShouldShowDate({ createdTime, index, messages }) && (
        <MessageDate createdTime={createdTime} />
      )}
      <View accessible style={[main.row, isOwn && main.rowOwn]}>
        {!!senderName && <VisuallyHidden text={`${senderName}:`} />}
        {!isOwn && <ContactImage size="extraSmall" user={sender} />}
        <View style={themed(["bubble", isOwn && "bubbleOwn"])}>
          <Text size="body1" style={isOwn && main.textOwn}>
            {message}
          </Text>
        </View>
      </View>
    </View>
  );
};
