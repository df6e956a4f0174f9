import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./LoadingBox.styles";
import { Pulse } from "./Pulse";

type LoadingBoxProps = {
  /** For the many boxes of a `Pulse`, which moves them all at once. */
  isStatic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Stands where something is still loading, in its size and shape. */
export const LoadingBox = ({ isStatic = false, style }: LoadingBoxProps) => {
  const themed = useThemeStyles(stylesheets);
  const Box = isStatic ? View : Pulse;
  return <Box style={themed("box", style)} />;
};
