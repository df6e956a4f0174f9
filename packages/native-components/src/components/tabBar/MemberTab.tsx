/*
 * Renders one member tab: a picture, a label and, if something is unseen, a badge. Being current
 * changes the colors, the `aria-selected` state and the press feedback, as an `activeOpacity` of 1
 * keeps a pressed tab from fading.
 */
import { View } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getBadgeLabel } from "../../utilities/texts";
import { getThemeColor } from "../../utilities/theme";
import { Picture, type PictureSource } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./TabBar.styles";

/**
 * The badge is only 14 points wide, so higher counts are cut off: 150 is shown as 99. The
 * accessible name still gets the full count.
 */
const MAX_BADGE_COUNT = 99;

type MemberTabProps = {
  isCurrent: boolean;
  label: string;
  onPress: () => void;
  picture: PictureSource;
  unseenCount: number;
};

export const MemberTab = ({ isCurrent, label, onPress, picture, unseenCount }: MemberTabProps) => {
  // The picture takes its color as a prop and not from a stylesheet, so the theme itself is needed
  // too.
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  return (
    <Touchable
      accessibilityRole="tab"
      activeOpacity={isCurrent ? 1 : 0.8}
      aria-label={getBadgeLabel(label, unseenCount)}
      aria-selected={isCurrent}
      onPress={onPress}
      style={stylesheets.main.tab}
    >
      <Picture
        color={getThemeColor({
          key: isCurrent ? "components.tabBar.iconActive" : "components.tabBar.icon",
          theme,
        })}
        height={20}
        source={picture}
        width={20}
      />
      <Text numberOfLines={1} style={themed(["text", isCurrent && "textActive"])}>
        {label}
      </Text>
      {unseenCount > 0 && (
        <View style={stylesheets.main.badge}>
          <Text style={stylesheets.main.badgeText}>{Math.min(unseenCount, MAX_BADGE_COUNT)}</Text>
        </View>
      )}
    </Touchable>
  );
};
