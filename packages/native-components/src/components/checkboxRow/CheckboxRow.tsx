/*
 * Renders a checkbox and its label as one pressable row, so a press on the text counts too. The
 * row itself has the checkbox role and the checked state, which lets screen readers announce it as
 * one control.
 */
import { colors } from "@quorvale/colors";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { assets } from "../../assets";
import { useThemeStyles } from "../../hooks/useTheme";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./CheckboxRow.styles";

type CheckboxRowProps = {
  /**
   * The parent owns this state. A press just calls `onPress`, and the tick changes when the parent
   * passes a new value.
   */
  isChecked: boolean;
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A checkbox with a statement that the user can agree to. */
export const CheckboxRow = ({ isChecked, label, onPress, style }: CheckboxRowProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={[stylesheets.main.row, style]}
    >
      <View style={themed(["box", isChecked && "boxTicked"])}>
        {isChecked && <Picture color={colors.white[900]} height={12} source={assets.tick} width={12} />}
      </View>
      <Text style={stylesheets.main.label}>{label}</Text>
    </Touchable>
  );
};
