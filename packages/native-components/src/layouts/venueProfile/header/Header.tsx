/*
 * Renders the back button and, if actions are given, the schedule and favorite buttons. State and
 * callbacks come in through that one prop, so the header also works before there is a venue, with
 * the back button alone.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../../components/backButton";
import { Icon } from "../../../components/icon";
import { Touchable } from "../../../components/touchable";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { topPadding } from "../../../utilities/safeArea";
import { styles } from "./Header.styles";

type HeaderProps = {
  /** Undefined until the venue has loaded. */
  actions?: { goToSchedule: () => void; isFavorite: boolean; toggleFavorite: () => void };
};

/** The buttons on top of the photos. They scroll away with the photos. */
export const Header = ({ actions }: HeaderProps) => {
  // The header's top is the larger of the safe area padding and SCREEN_PADDING. If the padding is
  // 0, the buttons still keep their distance from the screen's edge.
  const insets = useSafeAreaInsets();
  // A hitSlop of 2 on each side extends the touch area of the 40-point buttons to 44 points. The
  // icons have no text, so the labels name the buttons for screen readers, and aria-selected tells
  // them what the filled heart shows to others.
  return (
    <View style={[styles.header, { top: Math.max(topPadding({ insets }), SCREEN_PADDING) }]}>
      <BackButton backupRouteName="Explore" showOverlay />
      {actions && (
        <View style={styles.actions}>
          <Touchable aria-label="Schedule" hitSlop={2} onPress={actions.goToSchedule} style={styles.button}>
            <Icon color={colors.white[900]} height={18} name="calendar" width={18} />
          </Touchable>
          <Touchable
            aria-label="Favorite"
            aria-selected={actions.isFavorite}
            hitSlop={2}
            onPress={actions.toggleFavorite}
            style={styles.button}
          >
            <Icon
              color={colors.white[900]}
              height={18}
              name={actions.isFavorite ? "heart" : "heartOutlined"}
              style={styles.heart}
              width={18}
            />
          </Touchable>
        </View>
      )}
    </View>
  );
};
