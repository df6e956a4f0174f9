import { colors } from "@quorvale/colors";
import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { Avatar } from "../../components/avatar";
import { ListItem } from "../../components/listItem";
import { VisuallyHidden } from "../../components/visuallyHidden";
import { useTheme } from "../../hooks/useTheme";
import { useToday } from "../../hooks/useToday";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getThemeColor } from "../../utilities/theme";
import { formatMessageTime } from "../../utilities/times";
import type { Conversation } from "./DirectMessages.operations";
import { stylesheets } from "./DirectMessages.styles";

type DirectMessageSummaryItemProps = Pick<Conversation, "latestMessage"> & {
  authorizedUserId: number | null;
  navigation: Navigation;
};

const { main } = stylesheets;

/** A row for one conversation, with its latest message. */
export const DirectMessageSummaryItem = ({
  authorizedUserId,
  latestMessage,
  navigation,
}: DirectMessageSummaryItemProps) => {
  const theme = useTheme();
  const today = useToday();
  const { createdTime, message, recipient, seenTime, sender } = latestMessage ?? {};
  const isOwn = authorizedUserId !== null && authorizedUserId === sender?.id;
  const isUnseen = seenTime === null;
  const user = isOwn ? recipient : sender;
  return (
    <View style={main.row}>
      <ListItem
        avatar={<Avatar size={40} user={user} />}
        hasSecondaryText
        leftIcon="circle"
        leftIconProps={{
          color: isUnseen ? colors.blue[900] : "transparent",
          height: 10,
          style: main.dot,
          width: 10,
        }}
        metaText={createdTime == null ? null : formatMessageTime(createdTime, today)}
        onPress={generateGoToRoute({ navigation, params: { userId: user?.id }, routeName: "DirectMessage" })}
        primaryText={getFullname(user)}
        secondaryText={isOwn && message ? `You: ${message}` : message}
        secondaryTextStyle={isUnseen && { color: getThemeColor({ key: "text", theme }) }}
      >
        {isUnseen && <VisuallyHidden text={isOwn ? "Not read yet" : "Unread"} />}
      </ListItem>
    </View>
  );
};
