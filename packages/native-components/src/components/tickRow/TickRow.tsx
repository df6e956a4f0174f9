import { colors } from "@quorvale/colors";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { assets } from "../../assets";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./TickRow.styles";

type TickRowProps = {
  isTicked: boolean;
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  theme?: Theme;
};

/** A sentence that a person agrees to or not. */
const TickRowView = ({ isTicked, label, onPress, style, theme }: TickRowProps) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={isTicked}
    onPress={onPress}
    style={[stylesheets.main.row, style]}
  >
    <View style={getThemeStyles({ styleKeys: ["box", isTicked && "boxTicked"], stylesheets, theme })}>
      {isTicked && <Picture color={colors.white[900]} height={12} source={assets.tick} width={12} />}
    </View>
    <Text style={stylesheets.main.label}>{label}</Text>
  </Touchable>
);

export const TickRow = withTheme(TickRowView);
