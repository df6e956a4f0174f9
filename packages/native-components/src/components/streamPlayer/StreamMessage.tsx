/*
 * Renders a title above a message, centred on a black background. The container's style goes
 * through `themed` because its border colour comes from the theme's template, while both texts use
 * fixed styles directly.
 */
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Text } from "../text";
import { stylesheets } from "./StreamPlayer.styles";

export type StreamMessageProps = { message: string; title: string };

/** A message that is shown in place of the video. */
export const StreamMessage = ({ message, title }: StreamMessageProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed("message")}>
      <Text aria-live="polite" style={stylesheets.main.messageTitle}>
        {title}
      </Text>
      <Text aria-live="polite" style={stylesheets.main.messageText}>
        {message}
      </Text>
    </View>
  );
};
