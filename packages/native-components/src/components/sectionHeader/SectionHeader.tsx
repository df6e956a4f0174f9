import { type StyleProp, View, type ViewStyle } from "react-native";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Text } from "../text";
import { stylesheets } from "./SectionHeader.styles";

type SectionHeaderProps = {
  section: { readonly title?: string | null };
  style?: StyleProp<ViewStyle>;
  /** A list hands its screen's theme to the headers that it draws. */
  theme?: Theme;
};

export const SectionHeader = ({ section, style, theme }: SectionHeaderProps) => (
  <View style={getThemeStyles({ styleKeys: "container", stylesheets, theme, custom: style })}>
    <Text
      role={section.title ? "heading" : undefined}
      style={getThemeStyles({ styleKeys: "text", stylesheets, theme })}
    >
      {section.title}
    </Text>
  </View>
);
