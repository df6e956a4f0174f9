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
   * "compact" only shows the photo and the name. "vertical" is a row of a list. The default is a card in a
   * horizontal row of cards.
   */
  mode?: "compact" | "vertical" | null;
  /**
   * Shows the instructor's location instead of the number of followers. In vertical mode, the location is
   * always shown.
   */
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
      // A "large" photo is smaller than a "big" one. In a row on a narrow phone, it leaves space for the
      // name.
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
              // Beside the follow button, the location may need a second line.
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
        // Several activities get one line each. There is only space for two lines in all.
        <Pill key={id} numberOfLines={activities.length > 1 ? 1 : undefined}>
          {name}
        </Pill>
      ))}
    </View>
  );
  if (isVertical) {
    return (
      // Makes the whole row pressable. Screen readers ignore this area, because they wouldn't find the row's
      // two buttons inside it.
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
