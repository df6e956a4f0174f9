import type { PropsWithChildren } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../../components/text";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

type SectionProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  /** Without a title, the content has no padding. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
}>;

const stylesheets = createStylesheets({
  template: { section: { borderTopColor: "sectionBorder", borderTopWidth: "sectionBorderWidth" } },
  main: {
    title: { fontSize: 18, marginBottom: 20 },
    titled: { paddingBottom: 26, paddingHorizontal: SCREEN_PADDING, paddingTop: 17 },
  },
});

/** The frame for each section of the venue page. A wide border separates it from the section above. */
export const Section = ({ children, style, title, titleStyle }: SectionProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed(["section", title ? "titled" : null], style)}>
      {title && (
        <Text role="heading" style={[stylesheets.main.title, titleStyle]}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
};
