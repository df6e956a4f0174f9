import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useTheme } from "../../../hooks/useTheme";
import { getThemeStyles } from "../../../utilities/theme";
import { stylesheets } from "./Page.styles";

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Set off from what stands below it, as the rails are. */
export const Section = ({ children, style }: SectionProps) => {
  const theme = useTheme();
  return (
    <View style={getThemeStyles({ styleKeys: "section", stylesheets, theme, custom: style })}>
      {children}
    </View>
  );
};
