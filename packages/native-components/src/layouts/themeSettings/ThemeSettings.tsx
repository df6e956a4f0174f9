/*
 * Shows a radio row for each value of `THEMES` and marks the selected one. The parent owns the
 * selection: a press only reports the theme, and the mark moves once `selectedTheme` changes.
 */
import { View } from "react-native";
import { RadioRow } from "../../components/radioRow";
import { ScreenFrame } from "../../components/screenFrame";
import { THEMES, type Theme } from "../../utilities/theme";
import { generateChangeTheme, getThemeLabel } from "./ThemeSettings.utils";

type ThemeSettingsProps = {
  onChangeTheme: (theme: Theme) => void;
  selectedTheme: Theme;
};

/**
 * Used as the visible title and as the accessible name of the radio group.
 */
const TITLE = "Theme Settings";

export const ThemeSettings = ({ onChangeTheme, selectedTheme }: ThemeSettingsProps) => (
  <ScreenFrame backupRouteName="Settings" title={TITLE}>
    <View aria-label={TITLE} role="radiogroup">
      {Object.values(THEMES).map((theme) => (
        <RadioRow
          isSelected={theme === selectedTheme}
          key={theme}
          label={getThemeLabel(theme)}
          onPress={generateChangeTheme({ onChangeTheme, theme })}
        />
      ))}
    </View>
  </ScreenFrame>
);
