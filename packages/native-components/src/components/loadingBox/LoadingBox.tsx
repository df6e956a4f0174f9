import { type StyleProp, View, type ViewStyle } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { stylesheets } from "./LoadingBox.styles";
import { Pulse } from "./Pulse";

type LoadingBoxProps = {
  /** For the many boxes of a `Pulse`, which moves them all at once. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Stands where something is still loading, in its size and shape. */
export const LoadingBox = ({ isStill = false, style }: LoadingBoxProps) => {
  const theme = useTheme();
  const Box = isStill ? View : Pulse;
  return <Box style={getThemeStyles({ styleKeys: "box", stylesheets, theme, custom: style })} />;
};
