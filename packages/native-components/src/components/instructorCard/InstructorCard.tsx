import { formatCount } from "@quorvale/core";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { getUserLocation } from "../../utilities/people";
import { IS_NARROW_SCREEN } from "../../utilities/platform";
import { ContactImage } from "../contactImage";
import { Pill } from "../pill";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { InstructorCardInstructor } from "./InstructorCard.fragments";
import { stylesheets } from "./InstructorCard.styles";

export type InstructorCardProps = InstructorCardInstructor & {
  /**
   * A compact card only shows the photo and the name. A vertical card is a row of a list. By default, the card is made for a
   * rail, where cards lie side by side.
   */
  mode?: "compact" | "vertical" | null;
  /** Shows the instructor's location instead of the number of followers. In vertical mode, the location is always shown. */
  showLocation?: boolean;
  style?: StyleProp<ViewStyle>;
};

type InstructorCardViewProps = InstructorCardProps & {
  /** Only shown in vertical mode. */
  followButton?: ReactNode;
  onPress: () => void;
};

export const InstructorCard = ({
  activities,
  followButton,
  mode,
  onPress,
  showLocation = false,
  style,
  subscribersTotal,
  user,
}: InstructorCardViewProps) => {
  const themed = useThemeStyles(stylesheets);
  const { main } = stylesheets;
  const isCompact = mode === "compact";
  const isVertical = mode === "vertical";
  const names = [user?.firstname, user?.lastname].map((name) => name?.trim());
  const lines = [
    !isCompact && !showLocation && formatCount(subscribersTotal, "Follower"),
    (isVertical || showLocation) && getUserLocation({ user }),
  ];
  const photo = (
    <ContactImage
      containerStyle={isVertical ? main.rowPhoto : main.photo}
      // In a row on a narrow phone, a "big" photo would leave no space for the name. A "large" one is smaller.
      size={isCompact || (isVertical && IS_NARROW_SCREEN) ? "large" : "big"}
      user={user}
    />
  );
  const texts = (
    <>
      {names.map(
        (name, index) =>
          name && (
            <Text
              key={index === 0 ? "firstname" : "lastname"}
              numberOfLines={1}
              style={[main.name, isCompact && main.nameCompact]}
            >
              {name}
            </Text>
          ),
      )}
      {lines.map(
        (line) =>
          line && (
            <Text
              key={line}
              // In a narrow window, the follow button leaves little space for the location, which may need a second line.
              numberOfLines={isVertical ? 2 : 1}
              style={themed(["line", isVertical && "lineVertical"])}
            >
              {line}
            </Text>
          ),
      )}
    </>
  );
  const pills = !isCompact && !!activities?.length && (
    <View style={[main.pills, isVertical && main.pillsVertical]}>
      {activities.map(({ id, name }) => (
        // There is only space for two lines. If one activity took up both lines, the next activity would be cut in half.
        <Pill key={id} numberOfLines={activities.length > 1 ? 1 : undefined}>
          {name}
        </Pill>
      ))}
    </View>
  );
  if (isVertical) {
    return (
      // This outer area handles presses beside the row's two buttons. Screen readers ignore the area, because they can't find a
      // button within another button.
      <Touchable
        accessible={false}
        accessibilityRole="none"
        focusable={false}
        onPress={onPress}
        style={style}
      >
        <View style={main.row}>
          <Touchable onPress={onPress} style={main.rowPerson}>
            {photo}
            <View style={main.rowTexts}>{texts}</View>
          </Touchable>
          {followButton}
        </View>
        {pills}
      </Touchable>
    );
  }
  return (
    <Touchable onPress={onPress} style={[isCompact ? main.compact : main.card, style]}>
      {photo}
      {texts}
      {pills}
    </Touchable>
  );
};
