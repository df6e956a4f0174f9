import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { createStylesheets } from "../../utilities/theme";

const stylesheets = createStylesheets({
  template: { section: { borderTopColor: "sectionBorder" } },
  main: { section: { borderTopWidth: 1 } },
});

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/**
 * A section of the class page, with a line above it. The first section has no line, so it doesn't use this
 * component.
 */
export const Section = ({ children, style }: SectionProps) => {
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("section", style)}>{children}</View>;
};
