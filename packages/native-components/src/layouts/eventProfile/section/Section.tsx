import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useTheme } from "../../../hooks/useTheme";
import { getThemeStyles } from "../../../utilities/theme";
import { stylesheets } from "./Section.styles";

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** What every part of the class page below the first one stands in. */
export const Section = ({ children, style }: SectionProps) => {
  const theme = useTheme();
  return (
    <View style={getThemeStyles({ styleKeys: "section", stylesheets, theme, custom: style })}>
      {children}
    </View>
  );
};
