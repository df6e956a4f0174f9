import { ActivityIndicator, View } from "react-native";
import { getThemeColor, getThemeStyles, type Theme } from "../../../utilities/theme";
import { Text } from "../../text";
import { Touchable } from "../../touchable";
import { ForwardArrow } from "../forwardArrow";
import { stylesheets } from "./SettingsItem.styles";

export type SettingsRow = {
  /** Differs from the titles of all other rows of the menu. */
  title: string;
  value?: string | null;
  onPress?: () => void;
  isError?: boolean;
  isLink?: boolean;
  isLoading?: boolean;
  showArrow?: boolean;
};

type SettingsItemProps = {
  item: SettingsRow;
  /** The menu hands its own theme to the rows that its list draws. */
  theme?: Theme;
};

export const SettingsItem = ({ item, theme }: SettingsItemProps) => {
  const { isError, isLink, isLoading, onPress, showArrow, title, value } = item;
  const content = (
    <>
      <Text
        style={getThemeStyles({
          styleKeys: ["text", isLink && "titleLink", isError && "titleError"],
          stylesheets,
          theme,
        })}
      >
        {title}
      </Text>
      {value != null && <Text style={stylesheets.main.text}>{value}</Text>}
      {isLoading && <ActivityIndicator color={getThemeColor({ key: "text", theme })} />}
      {showArrow && <ForwardArrow theme={theme} />}
    </>
  );
  return onPress ? (
    <Touchable aria-busy={isLoading} onPress={onPress} style={stylesheets.main.row}>
      {content}
    </Touchable>
  ) : (
    <View style={stylesheets.main.row}>{content}</View>
  );
};
