import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { Text } from "../../../components/text";
import { VisuallyHidden } from "../../../components/visuallyHidden";
import { useThemeStyles } from "../../../hooks/useTheme";
import type { DirectMessageRecord } from "../DirectMessage.operations";
import { stylesheets } from "./DirectMessage.styles";
import { getShouldShowDate } from "./DirectMessage.utils";
import { MessageDate } from "./MessageDate";

type DirectMessageProps = Pick<DirectMessageRecord, "createdTime" | "message" | "sender"> & {
  authorizedUserId: number | null;
  /** Where the message stands among all. */
  index: number;
  /** Those of the thread, the newest first. */
  messages: readonly DirectMessageRecord[];
};

const { main } = stylesheets;

/** One message of a thread: the member's own at the right, the other's at the left. */
export const DirectMessage = ({
  authorizedUserId,
  createdTime,
  index,
  message,
  messages,
  sender,
}: DirectMessageProps) => {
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
