import { type StyleProp, View, type ViewStyle } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./LoadingBox.styles";
import { Pulse } from "./Pulse";

type LoadingBoxProps = {
  /** For the many boxes of a `Pulse`, which moves them all at once. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
  theme?: Theme;
};

/** Stands where something is still loading, in its size and shape. */
const LoadingBoxView = ({ isStill = false, style, theme }: LoadingBoxProps) => {
  const Box = isStill ? View : Pulse;
  return <Box style={getThemeStyles({ styleKeys: "box", stylesheets, theme, custom: style })} />;
};

export const LoadingBox = withTheme(LoadingBoxView);
