import { View } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { Text } from "../text";
import { stylesheets } from "./StreamPlayer.styles";

export type StreamMessageProps = { message: string; title: string };

/** What is to be said in the video's place. */
export const StreamMessage = ({ message, title }: StreamMessageProps) => {
  const theme = useTheme();
  return (
    <View style={getThemeStyles({ styleKeys: "message", stylesheets, theme })}>
      <Text aria-live="polite" style={stylesheets.main.messageTitle}>
        {title}
      </Text>
      <Text aria-live="polite" style={stylesheets.main.messageText}>
        {message}
      </Text>
    </View>
  );
};
