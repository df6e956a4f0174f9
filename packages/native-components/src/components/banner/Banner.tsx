import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";
import { Text } from "../text";
import { OptionalTouchable } from "../touchable";

const styles = StyleSheet.create({
  strip: {
    backgroundColor: colors.blue[600],
    borderTopColor: colors.white[900],
    borderTopWidth: 2,
    padding: SCREEN_PADDING,
  },
  text: { color: colors.white[900] },
});

type BannerProps = { message?: string | null; onPress?: () => void };

/** A strip with a message across the full width. It looks the same in both themes. */
export const Banner = ({ message, onPress }: BannerProps) => (
  <OptionalTouchable onPress={onPress} style={styles.strip}>
    <Text style={styles.text}>{message}</Text>
  </OptionalTouchable>
);
