import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./LoadingBox.styles";
import { Pulse } from "./Pulse";

type LoadingBoxProps = {
  /** Disables the box's own animation. Use it for boxes inside a `Pulse`, which already animates them. */
  isStatic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A placeholder for loading content. `style` gives it the size and shape of that content. */
export const LoadingBox = ({ isStatic = false, style }: LoadingBoxProps) => {
  const themed = useThemeStyles(stylesheets);
  const Box = isStatic ? View : Pulse;
  return <Box style={themed("box", style)} />;
};
