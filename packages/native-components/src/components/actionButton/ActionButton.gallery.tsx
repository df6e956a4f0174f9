import { View } from "react-native";
import { ActionButton } from ".";

const row = { flexDirection: "row", flexWrap: "wrap" } as const;

export const states = {
  plain: (
    <View style={row}>
      <ActionButton icon="share">Share</ActionButton>
      <ActionButton icon="link">A caption that is too long</ActionButton>
      <ActionButton icon="instagram" iconColor="PINK" isDisabled>
        Disabled
      </ActionButton>
    </View>
  ),
  colors: (
    <View style={row}>
      {Object.values(ActionButton.COLORS).map((color) => (
        <ActionButton icon="heart" iconColor={color} key={color} textColor={color}>
          {color.toLowerCase()}
        </ActionButton>
      ))}
    </View>
  ),
  notifications: (
    <View style={row}>
      <ActionButton icon="bell" notificationCount={1}>
        Activity
      </ActionButton>
      <ActionButton icon="messageOutlined" notificationCount={12} showNotificationNumber>
        Messages
      </ActionButton>
    </View>
  ),
};
