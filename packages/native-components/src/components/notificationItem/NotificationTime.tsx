import { View } from "react-native";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { Picture, type PictureSource } from "../picture";
import { Text } from "../text";
import { VisuallyHidden } from "../visuallyHidden";
import type { NotificationBaseProps } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import { formatNotificationTime } from "./NotificationItem.utils";

const HEIGHT = 14;

export type NotificationTimeProps = Pick<NotificationBaseProps, "createdTime" | "seenTime"> & {
  icon: PictureSource;
  isIconWide?: boolean;
};

/** The last line of a row: an icon for the kind of notification, and its time. */
export const NotificationTime = ({
  createdTime,
  icon,
  isIconWide = false,
  seenTime,
}: NotificationTimeProps) => {
  const time = useTimeDependentValue(() => (createdTime == null ? "" : formatNotificationTime(createdTime)));
  return (
    <View style={stylesheets.main.timeRow}>
      <Picture
        height={HEIGHT}
        shouldTint={false}
        source={icon}
        style={{ marginRight: isIconWide ? 4 : 6 }}
        width={isIconWide ? 18 : HEIGHT}
      />
      {seenTime == null && <VisuallyHidden text="Unread" />}
      <Text style={stylesheets.main.time}>{time}</Text>
    </View>
  );
};
