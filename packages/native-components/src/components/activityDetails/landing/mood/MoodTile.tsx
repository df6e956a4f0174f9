import { withTheme } from "../../../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../../../utilities/theme";
import { Text } from "../../../text";
import { Touchable } from "../../../touchable";
import { stylesheets } from "./Mood.styles";

type MoodTileProps = {
  emoji: string | null;
  isSelected: boolean;
  name: string | null;
  onPress: () => void;
  theme?: Theme;
};

const MoodTileView = ({ emoji, isSelected, name, onPress, theme }: MoodTileProps) => (
  <Touchable
    aria-label={name ?? undefined}
    aria-selected={isSelected}
    onPress={onPress}
    style={getThemeStyles({ styleKeys: ["tile", isSelected && "tileSelected"], stylesheets, theme })}
  >
    <Text style={stylesheets.main.emoji}>{emoji}</Text>
  </Touchable>
);

export const MoodTile = withTheme(MoodTileView);
