import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { stylesheets } from "./Page.styles";

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Set off from what stands below it, as the rails are. */
export const Section = ({ children, style }: SectionProps) => {
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("section", style)}>{children}</View>;
};
