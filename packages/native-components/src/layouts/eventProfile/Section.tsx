import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { createStylesheets } from "../../utilities/theme";

const stylesheets = createStylesheets({
  template: { section: { borderTopColor: "sectionBorder" } },
  main: { section: { borderTopWidth: 1 } },
});

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** What every part of the class page below the first one stands in. */
export const Section = ({ children, style }: SectionProps) => {
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("section", style)}>{children}</View>;
};
