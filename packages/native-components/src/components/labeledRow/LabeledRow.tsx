import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { ForwardArrow } from "../settingsMenu";
import { Text } from "../text";
import { OptionalTouchable } from "../touchable";
import { stylesheets } from "./LabeledRow.styles";

type LabeledRowProps = {
  /** A text, or the field to change it. */
  children: ReactNode;
  label: ReactNode;
  /** Leads to where the value is changed. */
  onPress?: () => void;
};

/** One fact of a profile: its name, and beside it what it is. */
export const LabeledRow = ({ children, label, onPress }: LabeledRowProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <OptionalTouchable onPress={onPress} style={themed("row")}>
      <Text style={stylesheets.main.label}>{label}</Text>
      <View style={stylesheets.main.content}>{children}</View>
      {onPress && <ForwardArrow />}
    </OptionalTouchable>
  );
};
