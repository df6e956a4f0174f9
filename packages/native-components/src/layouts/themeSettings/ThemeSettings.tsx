import { View } from "react-native";
import { ChoiceRow } from "../../components/choiceRow";
import { ScreenFrame } from "../../components/screenFrame";
import type { Navigation } from "../../utilities/navigation";
import { THEMES, type Theme } from "../../utilities/theme";
import { generateChangeTheme, getLabel } from "./ThemeSettings.utils";

type ThemeSettingsProps = {
  navigation: Navigation;
  onChangeTheme: (theme: Theme) => void;
  selectedTheme: Theme;
};

const TITLE = "Theme Settings";

export const ThemeSettings = ({ navigation, onChangeTheme, selectedTheme }: ThemeSettingsProps) => (
  <ScreenFrame backupRouteName="Settings" navigation={navigation} title={TITLE}>
    <View aria-label={TITLE} role="radiogroup">
      {Object.values(THEMES).map((theme) => (
        <ChoiceRow
          isSelected={theme === selectedTheme}
          key={theme}
          label={getLabel(theme)}
          onPress={generateChangeTheme({ onChangeTheme, theme })}
        />
      ))}
    </View>
  </ScreenFrame>
);
