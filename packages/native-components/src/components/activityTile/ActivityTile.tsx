import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./ActivityTile.styles";

type ActivityTileProps = {
  icon?: string | null;
  isSelected: boolean;
  name?: string | null;
  onPress: () => void;
};

/** A checkbox in the form of a tile. Several activities can be selected. */
export const ActivityTile = ({ icon, isSelected, name, onPress }: ActivityTileProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={themed(["tile", isSelected && "tileActive"])}
    >
      {icon && (
        <Picture
          color={getThemeColor({
            key: isSelected
              ? "screens.manageQuickPicks.activityImageActive"
              : "screens.manageQuickPicks.activityImage",
            theme,
          })}
          height={45}
          source={{ uri: icon }}
          style={stylesheets.main.icon}
          width={35}
        />
      )}
      <Text numberOfLines={2} style={themed(["name", isSelected && "nameActive"])}>
        {name}
      </Text>
    </Touchable>
  );
};
