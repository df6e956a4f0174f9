import { View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./Separator.styles";

/** The line between two rows of a list. */
export const Separator = withTheme(({ theme }: { theme?: Theme }) => (
  <View style={getThemeStyles({ styleKeys: "line", stylesheets, theme })} />
));
