import { useThemeStyles } from "../../../../hooks/useTheme";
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
  const themed = useThemeStyles(stylesheets);
  return (
    <Touchable
      aria-label={name ?? undefined}
      aria-selected={isSelected}
      onPress={onPress}
      style={themed(["tile", isSelected && "tileSelected"])}
    >
      <Text style={stylesheets.main.emoji}>{emoji}</Text>
    </Touchable>
  );
};
