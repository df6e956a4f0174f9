/*
 * Renders one row of the settings menu from its plain description. The title comes first, followed
 * by whichever of the value, the loading indicator and the arrow the row asks for. These are
 * independent of one another, so a loading row can keep its arrow.
 */
import { ActivityIndicator } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Text } from "../text";
import { OptionalTouchable } from "../touchable";
import { ForwardArrow } from "./ForwardArrow";
import { stylesheets } from "./SettingsMenu.styles";
import type { SettingsRow } from "./SettingsMenu.utils";

type SettingsItemProps = {
  item: SettingsRow;
};

export const SettingsItem = ({ item }: SettingsItemProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  // Null and undefined both mean that there is no value. Beside a value, the title stops
  // shrinking, so in a narrow row it is the value that gives way.
  const { isError, isLink, isLoading, onPress, showArrow, title, value } = item;
  return (
    <OptionalTouchable aria-busy={isLoading ?? false} onPress={onPress} style={stylesheets.main.row}>
      <Text
        style={themed([
          "text",
          value != null && "titleBesideValue",
          isLink && "titleLink",
          isError && "titleError",
        ])}
      >
        {title}
      </Text>
      {value != null && <Text style={stylesheets.main.value}>{value}</Text>}
      {isLoading && (
        <ActivityIndicator accessibilityLabel="Loading" color={getThemeColor({ key: "text", theme })} />
      )}
      {showArrow && <ForwardArrow />}
    </OptionalTouchable>
  );
};
