/*
 * Renders the title bar above a section of a list. Its styles are resolved for the passed theme
 * or, without one, for the app's theme.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Text } from "../text";
import { stylesheets } from "./SectionHeader.styles";

type SectionHeaderProps = {
  /**
   * Without a title, the padded bar is still drawn, but its text loses the heading role.
   */
  section: { readonly title?: string | null };
  style?: StyleProp<ViewStyle>;
  /** Defaults to the theme of the app. */
  theme?: Theme;
};

export const SectionHeader = ({ section, style, theme: ownTheme }: SectionHeaderProps) => {
  // Runs even if the caller passes a theme, because hooks must be called on every render.
  const appTheme = useTheme();
  const theme = ownTheme ?? appTheme;
  return (
    <View style={getThemeStyles({ styleKeys: "container", stylesheets, theme, custom: style })}>
      <Text
        role={section.title ? "heading" : undefined}
        style={getThemeStyles({ styleKeys: "text", stylesheets, theme })}
      >
        {section.title}
      </Text>
    </View>
  );
};
