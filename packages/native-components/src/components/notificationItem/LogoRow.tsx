import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { Icon } from "../icon";
import { Text } from "../text";
import { OptionalTouchable } from "../touchable";
import type { Frame } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import { TimeLine, type TimeLineProps } from "./TimeLine";

type LogoRowProps = Frame & TimeLineProps & { description: string; onPress?: () => void };

/** The row of what the app itself has to say. */
export const LogoRow = ({ description, onPress, seenTime, ...timeLine }: LogoRowProps) => {
  const theme = useTheme();
  return (
    <OptionalTouchable
      onPress={onPress}
      style={getThemeStyles({ styleKeys: ["row", seenTime == null && "rowUnseen"], stylesheets, theme })}
    >
      <View style={stylesheets.main.logo}>
        <Icon color={colors.white[900]} height={28} name="logo" width={28} />
      </View>
      <View style={stylesheets.main.texts}>
        <Text style={getThemeStyles({ styleKeys: "sentence", stylesheets, theme })}>{description}</Text>
        <TimeLine {...timeLine} seenTime={seenTime} />
      </View>
    </OptionalTouchable>
  );
};
