import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { stylesheets } from "./Page.styles";

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle>; theme?: Theme }>;

const SectionView = ({ children, style, theme }: SectionProps) => (
  <View style={getThemeStyles({ styleKeys: "section", stylesheets, theme, custom: style })}>{children}</View>
);

/** Set off from what stands below it, as the rails are. */
export const Section = withTheme(SectionView);
