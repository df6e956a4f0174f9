import type { PropsWithChildren } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { stylesheets } from "./Section.styles";

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle>; theme?: Theme }>;

export const SectionView = ({ children, style, theme }: SectionProps) => (
  <View style={getThemeStyles({ styleKeys: "section", stylesheets, theme, custom: style })}>{children}</View>
);
