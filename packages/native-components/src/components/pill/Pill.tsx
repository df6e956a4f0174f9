import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Text, type TextSize } from "../text";
import { stylesheets } from "./Pill.styles";

export const COLORS = { blue: "BLUE", grey: "GREY" } as const;

type PillProps = {
  /** The label. */
  children?: ReactNode;
  /** Defaults to gray. */
  color?: (typeof COLORS)[keyof typeof COLORS] | null;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  textSize?: TextSize | null;
};

export const Pill = ({ children, color, numberOfLines, style, textSize }: PillProps) => {
  const themed = useThemeStyles(stylesheets);
  const isBlue = color === COLORS.blue;
  return (
    <View style={themed(["container", isBlue && "containerBLUE"], style)}>
      <Text
        numberOfLines={numberOfLines}
        size={textSize ?? "finePrint"}
        style={isBlue && stylesheets.main.textBLUE}
      >
        {children}
      </Text>
    </View>
  );
};
