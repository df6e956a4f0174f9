import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./Separator.styles";

/** The line between two rows of a list. */
export const Separator = () => {
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("line")} />;
};
