import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { ContactImage } from "../contactImage";
import { SubscriberCrown } from "../subscriberCrown";
import { Text } from "../text";
import { type ChatEntry, formatElapsedTime, getTipText } from "./ClassChat.utils";
import { styles } from "./ClassChatComment.styles";

export type ClassChatCommentProps = ChatEntry & {
  instructorName: string;
  /** Whether the user's photo is at the right edge. */
  rightAligned?: boolean;
  /** Whether the chat has the page's own background instead of a dark one. */
  shouldAllowWideScreen?: boolean;
};

const LIVE_RED = "#EB3A3F";
const WHITE = "#FFFFFF";

/** Shows one entry of the chat: a comment, an emoji, a tip, or that a user has joined. */
export const ClassChatComment = ({
  comment,
  elapsedSeconds,
  instructorName,
  isDuringLiveStream,
  isJoined = false,
  mood,
  rightAligned = false,
  shouldAllowWideScreen = false,
  tip,
  user,
}: ClassChatCommentProps) => {
  const theme = useTheme();
  const color = shouldAllowWideScreen ? getThemeColor({ key: "text", theme }) : WHITE;
  const direction = rightAligned && styles.mirrored;
  const textStyle = [{ color }, rightAligned && styles.textRight];
  const lineStyle = [styles.line, textStyle];
  const name = getFullname(user);
  if (tip) {
    return (
      <View style={[styles.row, styles.rowOfOneText, styles.tip, direction]}>
        <ContactImage user={user} />
        <Text style={[styles.tipText, textStyle]}>{getTipText({ instructorName, tip, user })}</Text>
      </View>
    );
  }
  if (isJoined) {
    return (
      <View style={[styles.row, styles.rowOfOneText, direction]}>
        <ContactImage user={user} />
        <Text style={[lineStyle, styles.name]}>{`${name} joined`}</Text>
      </View>
    );
  }
  return (
    <View style={[styles.row, direction]}>
      <ContactImage user={user} />
      <View style={styles.block}>
        <View style={[styles.heading, direction]}>
          {user?.hasInstructorSubscription && <SubscriberCrown size={12} />}
          <Text numberOfLines={1} style={[lineStyle, styles.name]}>
            {name}
          </Text>
          <Text style={[lineStyle, isDuringLiveStream && { color: LIVE_RED }]}>•</Text>
          <Text style={lineStyle}>{formatElapsedTime(elapsedSeconds ?? 0)}</Text>
        </View>
        <Text style={[styles.text, mood && styles.mood, textStyle]}>{comment}</Text>
      </View>
    </View>
  );
};
