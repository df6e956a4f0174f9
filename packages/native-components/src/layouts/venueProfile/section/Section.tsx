import type { PropsWithChildren } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../../../components/text";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { stylesheets } from "./Section.styles";

type SectionProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  theme?: Theme;
  /** Without one the content reaches the edges. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
}>;

const SectionView = ({ children, style, theme, title, titleStyle }: SectionProps) => (
  <View
    style={getThemeStyles({
      styleKeys: ["section", title ? "titled" : null],
      stylesheets,
      theme,
      custom: style,
    })}
  >
    {title && (
      <Text role="heading" style={[stylesheets.main.title, titleStyle]}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

/** What every part of the venue page below the key information stands in: a band sets it off from the one above. */
export const Section = withTheme(SectionView);
