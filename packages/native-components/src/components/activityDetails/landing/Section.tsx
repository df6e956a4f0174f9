import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { Text } from "../../text";
import { stylesheets } from "./Landing.styles";

type SectionProps = { children: ReactNode; theme?: Theme };

const { main } = stylesheets;

/** A part of the first step, closed by a line. */
const SectionView = ({ children, theme }: SectionProps) => (
  <View style={getThemeStyles({ styleKeys: "section", stylesheets, theme })}>{children}</View>
);

export const Section = withTheme(SectionView);

export const SectionTitle = ({ style, title }: { style?: StyleProp<ViewStyle>; title: string }) => (
  <View style={[main.sectionContent, style]}>
    <Text role="heading" style={main.sectionTitle}>
      {title}
    </Text>
  </View>
);
