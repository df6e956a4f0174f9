import { View } from "react-native";
import { assets } from "../../assets";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./RadioRow.styles";

type RadioRowProps = {
  label: string;
  /** Says in small letters what the choice means. */
  description?: string | null;
  /** For a choice that isn't open yet. Without an `onPress` it can't be pressed either. */
  isDimmed?: boolean;
  isSelected: boolean;
  onPress?: () => void;
};

/** One of several answers, below each other, of which the chosen one has a tick. They belong into a "radiogroup". */
export const RadioRow = ({ description, isDimmed = false, isSelected, label, onPress }: RadioRowProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const tickSize = description ? 21 : 15;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={!onPress}
      onPress={onPress}
      style={themed("row")}
    >
      <View style={stylesheets.main.texts}>
        <Text style={[stylesheets.main.label, isDimmed && stylesheets.main.labelDimmed]}>{label}</Text>
        {description && <Text style={stylesheets.main.description}>{description}</Text>}
      </View>
      <Picture
        color={getThemeColor({ key: description ? "text" : "screens.themeSettings.tick", theme })}
        height={tickSize}
        source={assets.tick}
        style={!isSelected && stylesheets.main.tickHidden}
        width={tickSize}
      />
    </Touchable>
  );
};
