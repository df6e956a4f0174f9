import { View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getUserLocation } from "../../utilities/people";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { ContactImage } from "../contactImage";
import { Pill } from "../pill";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { InstructorCardInstructor } from "./InstructorCard.fragments";
import { stylesheets } from "./InstructorCard.styles";
import { getFollowersText } from "./InstructorCard.utils";

export type InstructorCardProps = InstructorCardInstructor & {
  /** Photo and name only. */
  isCompact?: boolean;
  /** Shows the home town in place of the number of followers. */
  showLocation?: boolean;
};

const InstructorCardView = ({
  activities,
  isCompact = false,
  onPress,
  showLocation = false,
  subscribersTotal,
  theme,
  user,
}: InstructorCardProps & { onPress: () => void; theme?: Theme }) => {
  const { main } = stylesheets;
  const names = [user?.firstname, user?.lastname].map((name) => name?.trim());
  const line = showLocation ? getUserLocation({ user }) : !isCompact && getFollowersText(subscribersTotal);
  return (
    <Touchable onPress={onPress} style={isCompact ? main.compact : main.card}>
      <ContactImage containerStyle={main.photo} size={isCompact ? "large" : "big"} user={user} />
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
      {line && (
        <Text numberOfLines={1} style={getThemeStyles({ styleKeys: "line", stylesheets, theme })}>
          {line}
        </Text>
      )}
      {!isCompact && !!activities?.length && (
        <View style={main.pills}>
          {activities.map(({ id, name }) => (
            <Pill key={id}>{name}</Pill>
          ))}
        </View>
      )}
    </Touchable>
  );
};

export const InstructorCard = withTheme(InstructorCardView);
