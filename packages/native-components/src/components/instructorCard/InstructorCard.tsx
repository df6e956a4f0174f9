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
  /** Photo and name only, or a row of a list. Without one it is a card in a rail. */
  mode?: "compact" | "vertical" | null;
  /** Shows the home town in place of the number of followers. A row shows it in any case. */
  showLocation?: boolean;
  style?: StyleProp<ViewStyle>;
};

type InstructorCardViewProps = InstructorCardProps & {
  /** Only a row has one. */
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
      // On a narrow phone a row with the big photo has no room for the name.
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
              // Beside its button a row of a narrow window has little room for the place.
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
        // There is room for two lines: an activity that took both would leave half a line of the next one.
        <Pill key={id} numberOfLines={activities.length > 1 ? 1 : undefined}>
          {name}
        </Pill>
      ))}
    </View>
  );
  if (isVertical) {
    return (
      // A screen reader finds no button within another: the whole row only takes the presses beside its two buttons.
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
