import { View } from "react-native";
import { useNow } from "../../hooks/useNow";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Picture, type PictureSource } from "../picture";
import { Text } from "../text";
import { VisuallyHidden } from "../visuallyHidden";
import type { Frame } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import { formatTime } from "./NotificationItem.utils";

const HEIGHT = 14;

export type TimeLineProps = Pick<Frame, "createdTime" | "seenTime"> & {
  icon: PictureSource;
  isIconWide?: boolean;
};

/** What kind of thing happened, and when. */
export const TimeLine = ({ createdTime, icon, isIconWide = false, seenTime }: TimeLineProps) => {
  const theme = useTheme();
  const time = useNow(() => (createdTime == null ? "" : formatTime(createdTime)));
  return (
    <View style={stylesheets.main.timeLine}>
      <Picture
        color={icon.color ?? getThemeColor({ key: "text", theme })}
        height={HEIGHT}
        source={icon}
        style={{ marginRight: isIconWide ? 4 : 6 }}
        width={isIconWide ? 18 : HEIGHT}
      />
      {seenTime == null && <VisuallyHidden text="Unread" />}
      <Text style={stylesheets.main.time}>{time}</Text>
    </View>
  );
};
