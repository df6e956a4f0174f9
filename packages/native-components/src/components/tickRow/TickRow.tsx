import { colors } from "@quorvale/colors";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { assets } from "../../assets";
import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./TickRow.styles";

type TickRowProps = {
  isTicked: boolean;
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A sentence that a person agrees to or not. */
export const TickRow = ({ isTicked, label, onPress, style }: TickRowProps) => {
  const theme = useTheme();
  return (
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
};
