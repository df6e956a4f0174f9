import { View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Text } from "../text";
import { stylesheets } from "./StreamPlayer.styles";

export type StreamMessageProps = { message: string; title: string };

/** What is to be said in the video's place. */
const StreamMessageView = ({ message, theme, title }: StreamMessageProps & { theme?: Theme }) => (
  <View style={getThemeStyles({ styleKeys: "message", stylesheets, theme })}>
    <Text aria-live="polite" style={stylesheets.main.messageTitle}>
      {title}
    </Text>
    <Text aria-live="polite" style={stylesheets.main.messageText}>
      {message}
    </Text>
  </View>
);

export const StreamMessage = withTheme(StreamMessageView);
