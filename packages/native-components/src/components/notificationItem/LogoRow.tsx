import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Icon } from "../icon";
import { Text } from "../text";
import { OptionalTouchable } from "../touchable";
import type { NotificationBaseProps } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import { NotificationTime, type NotificationTimeProps } from "./NotificationTime";

type LogoRowProps = NotificationBaseProps &
  NotificationTimeProps & { description: string; onPress?: () => void };

/** A notification from the app itself instead of a person. It shows the app's logo. */
export const LogoRow = ({ description, onPress, seenTime, ...timeProps }: LogoRowProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <OptionalTouchable onPress={onPress} style={themed(["row", seenTime == null && "rowUnseen"])}>
      <View style={stylesheets.main.logo}>
        <Icon color={colors.white[900]} height={28} name="logo" width={28} />
      </View>
      <View style={stylesheets.main.texts}>
        <Text style={themed("sentence")}>{description}</Text>
        <NotificationTime {...timeProps} seenTime={seenTime} />
      </View>
    </OptionalTouchable>
  );
};
