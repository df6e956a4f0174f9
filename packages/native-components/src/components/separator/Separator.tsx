import { View } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeStyles } from "../../utilities/theme";
import { stylesheets } from "./Separator.styles";

/** The line between two rows of a list. */
export const Separator = () => {
  const theme = useTheme();
  return <View style={getThemeStyles({ styleKeys: "line", stylesheets, theme })} />;
};
