import type { StyleProp, ViewStyle } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./LoadingBox.styles";
import { Pulse } from "./Pulse";

type LoadingBoxProps = { style?: StyleProp<ViewStyle>; theme?: Theme };

/** Stands where something is still loading, in its size and shape. */
const LoadingBoxView = ({ style, theme }: LoadingBoxProps) => (
  <Pulse style={getThemeStyles({ styleKeys: "box", stylesheets, theme, custom: style })} />
);

export const LoadingBox = withTheme(LoadingBoxView);
