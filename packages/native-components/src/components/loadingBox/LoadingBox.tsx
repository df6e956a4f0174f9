import type { StyleProp, ViewStyle } from "react-native";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./LoadingBox.styles";
import { Pulse } from "./Pulse";

type LoadingBoxProps = { style?: StyleProp<ViewStyle>; theme?: Theme };

export const LoadingBoxView = ({ style, theme }: LoadingBoxProps) => (
  <Pulse style={getThemeStyles({ styleKeys: "box", stylesheets, theme, custom: style })} />
);
