import { type StyleProp, type TextStyle, View } from "react-native";
import { Text } from "../text";
import { styles } from "./OpenClosedMessage.styles";

type OpenClosedMessageProps = {
  message?: string | null;
  emphasizeColors?: boolean | null;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Shows a venue's opening hours. If the message starts with "Open" or "Closed", that word is green or red.
 */
export const OpenClosedMessage = ({ emphasizeColors, message, textStyle }: OpenClosedMessageProps) => {
  const [word, ...others] = (message ?? "").split(" ");
  const plainStyle = [!emphasizeColors && styles.light, textStyle];
  const openStyle = emphasizeColors ? styles.openStrong : styles.open;
  const closedStyle = emphasizeColors ? styles.closedStrong : styles.closed;
  if (word !== "Open" && word !== "Closed") return <Text style={plainStyle}>{message}</Text>;
  return (
    <View style={styles.row}>
      <Text style={[word === "Open" ? openStyle : closedStyle, textStyle]}>{word}</Text>
      <Text style={plainStyle}> {others.join(" ")}</Text>
    </View>
  );
};
