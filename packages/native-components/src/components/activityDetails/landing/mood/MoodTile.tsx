import { useTheme } from "../../../../hooks/useTheme";
import { getThemeStyles } from "../../../../utilities/theme";
import { Text } from "../../../text";
import { Touchable } from "../../../touchable";
import { stylesheets } from "./Mood.styles";

type MoodTileProps = {
  emoji: string | null;
  isSelected: boolean;
  name: string | null;
  onPress: () => void;
};

export const MoodTile = ({ emoji, isSelected, name, onPress }: MoodTileProps) => {
  const theme = useTheme();
  return (
    <Touchable
      aria-label={name ?? undefined}
      aria-selected={isSelected}
      onPress={onPress}
      style={getThemeStyles({ styleKeys: ["tile", isSelected && "tileSelected"], stylesheets, theme })}
    >
      <Text style={stylesheets.main.emoji}>{emoji}</Text>
    </Touchable>
  );
};
