import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Icon, type IconName } from "../icon";
import { OptionalTouchable } from "../touchable";
import { stylesheets } from "./IconRow.styles";

type IconRowProps = {
  /** A text, or the field to change it. */
  children: ReactNode;
  /** Stands at the end of the row, in place of the arrow of one that can be pressed. */
  end?: ReactNode;
  icon: IconName;
  /** Leads to where the value is chosen. */
  onPress?: () => void;
};

/** One value of a form, which its icon explains. */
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
