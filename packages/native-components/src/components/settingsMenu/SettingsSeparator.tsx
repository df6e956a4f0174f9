import { View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./SettingsMenu.styles";

/** The line between two rows. */
export const SettingsSeparator = withTheme(({ theme }: { theme?: Theme }) => (
  <View style={getThemeStyles({ styleKeys: "separator", stylesheets, theme })} />
));
