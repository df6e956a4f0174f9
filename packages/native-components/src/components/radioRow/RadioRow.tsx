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
  /** A short explanation below the label. */
  description?: string | null;
  /** Grays out an option that isn't available yet, but doesn't disable it. For that, leave out `onPress`. */
  isDimmed?: boolean;
  isSelected: boolean;
  onPress?: () => void;
};

/**
 * An option in a vertical list. The selected one has a tick. Place the rows in a view with the role
 * "radiogroup".
 */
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
