import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { stylesheets } from "./Section.styles";

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle>; theme?: Theme }>;

const SectionView = ({ children, style, theme }: SectionProps) => (
  <View style={getThemeStyles({ styleKeys: "section", stylesheets, theme, custom: style })}>{children}</View>
);

/** What every part of the venue page below the key information stands in: a band sets it off from the one above. */
export const Section = withTheme(SectionView);
