import type { PropsWithChildren } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../../components/text";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

type SectionProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  /** Without one the content reaches the edges. */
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

/** What every part of the venue page below the key information stands in: a band sets it off from the one above. */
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
