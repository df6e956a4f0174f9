import { Image } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./ActivityFilter.styles";
import { type Activity, generateHandlePress } from "./ActivityFilter.utils";

type QuickPickProps = Activity & {
  navigation: Navigation;
  selectedQuickPickName?: string | null;
};

export const QuickPick = ({ icon, id, name, navigation, selectedQuickPickName }: QuickPickProps) => {
  const themed = useThemeStyles(stylesheets);
  const isSelected = name != null && name === selectedQuickPickName;
  return (
    <Touchable
      aria-selected={isSelected}
      onPress={generateHandlePress({ id, name, navigation, selectedQuickPickName })}
      style={themed(["tile", isSelected && "tileSelected"])}
    >
      <Image
        resizeMode="contain"
        source={icon ? { uri: icon } : undefined}
        style={themed(["icon", isSelected && "iconSelected"])}
      />
      <Text numberOfLines={2} style={themed(["name", isSelected && "nameSelected"])}>
        {name}
      </Text>
    </Touchable>
  );
};
