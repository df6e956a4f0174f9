import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Icon, type IconName } from "../icon";
import { OptionalTouchable } from "../touchable";
import { stylesheets } from "./IconRow.styles";

type IconRowProps = {
  /** The value as text, or a field to edit the value. */
  children: ReactNode;
  /** Content at the end of the row. By default, a pressable row has an arrow there. */
  end?: ReactNode;
  icon: IconName;
  /** Opens a screen or a dialog in which the user selects the value. */
  onPress?: () => void;
};

/** A row of a form: a value with an icon that explains it. */
export const IconRow = ({ children, end, icon, onPress }: IconRowProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <OptionalTouchable onPress={onPress} style={themed("row")}>
      <Icon name={icon} />
      <View style={stylesheets.main.content}>{children}</View>
      {end ?? (onPress && <Icon name="chevronRight" />)}
    </OptionalTouchable>
  );
};
