import { Image } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import { getThemeStyles } from "../../utilities/theme";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./ActivityFilter.styles";
import { type Activity, generateHandlePress } from "./ActivityFilter.utils";

type QuickPickProps = Activity & {
  navigation: Navigation;
  selectedQuickPickName?: string | null;
};

export const QuickPick = ({ icon, id, name, navigation, selectedQuickPickName }: QuickPickProps) => {
  const theme = useTheme();
  const isSelected = name != null && name === selectedQuickPickName;
  return (
    <Touchable
      aria-selected={isSelected}
      onPress={generateHandlePress({ id, name, navigation, selectedQuickPickName })}
      style={getThemeStyles({ styleKeys: ["tile", isSelected && "tileSelected"], stylesheets, theme })}
    >
      <Image
        resizeMode="contain"
        source={icon ? { uri: icon } : undefined}
        style={getThemeStyles({ styleKeys: ["icon", isSelected && "iconSelected"], stylesheets, theme })}
      />
      <Text
        numberOfLines={2}
        style={getThemeStyles({ styleKeys: ["name", isSelected && "nameSelected"], stylesheets, theme })}
      >
        {name}
      </Text>
    </Touchable>
  );
};
