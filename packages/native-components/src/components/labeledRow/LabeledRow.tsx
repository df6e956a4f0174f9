import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { ForwardArrow } from "../settingsMenu";
import { Text } from "../text";
import { OptionalTouchable } from "../touchable";
import { stylesheets } from "./LabeledRow.styles";

type LabeledRowProps = {
  /** The value as text, or a field to edit the value. */
  children: ReactNode;
  label: ReactNode;
  /** Opens the screen on which the user changes the value. */
  onPress?: () => void;
};

/** A row of a profile: a label with its value beside it. */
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
