import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { createStylesheets } from "../../utilities/theme";

const stylesheets = createStylesheets({
  template: { section: { borderTopColor: "sectionBorder" } },
  main: { section: { borderTopWidth: 1 } },
});

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Wraps each section of the class page except the first, and separates it from the one above by a line. */
export const Section = ({ children, style }: SectionProps) => {
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("section", style)}>{children}</View>;
};
