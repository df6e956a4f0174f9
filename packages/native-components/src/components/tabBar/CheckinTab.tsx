/*
 * Draws the check-in tab as a small picture on a filled disc inside a thin ring, with a label
 * below. It takes no current route and sets no `aria-selected`, because a press only calls
 * `onPress` and never makes this tab the current one.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Picture, type PictureSource } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./TabBar.styles";

type CheckinTabProps = { label: string; onPress: () => void; picture: PictureSource };

export const CheckinTab = ({ label, onPress, picture }: CheckinTabProps) => {
  // Only the label's style depends on the theme. The ring and the disc have fixed colors.
  const themed = useThemeStyles(stylesheets);
  return (
    <Touchable
      accessibilityRole="tab"
      onPress={onPress}
      style={[stylesheets.main.tab, stylesheets.main.checkinTab]}
    >
      <View style={stylesheets.main.checkinRing}>
        <View style={stylesheets.main.checkinDisc}>
          <Picture color={colors.white[900]} height={14} source={picture} width={14} />
        </View>
      </View>
      <Text numberOfLines={1} style={themed(["text", "checkinText"])}>
        {label}
      </Text>
    </Touchable>
  );
};
