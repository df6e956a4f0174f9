import { colors } from "@quorvale/colors";
import { getFullname } from "@quorvale/core";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { formatLongDate } from "../../utilities/times";
import { Button } from "../button";
import { ContactImage } from "../contactImage";
import { icons } from "../icon/icons";
import { SubscriberCrown } from "../subscriberCrown";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./AudienceRow.styles";

export type AudienceRowProps = {
  /** Whether another row follows. A line then separates the two rows. */
  hasMore?: boolean;
  navigation: Navigation;
};

type AudienceRowViewProps = AudienceRowProps & {
  hasCrown?: boolean;
  /** When the person started to follow or subscribe, in Unix seconds. */
  startTime: number | null;
  /** If null, the row has no link to a profile and no "Message" button. */
  user: (NonNullable<ComponentProps<typeof ContactImage>["user"]> & { readonly id: number }) | null;
};

const { main } = stylesheets;

const messageIcon = { ...icons.message, color: colors.blue[900] };

/** Shows a person who follows an instructor or pays for a subscription, and the date when this started. */
export const AudienceRow = ({
  hasCrown = false,
  hasMore = false,
  navigation,
  startTime,
  user,
}: AudienceRowViewProps) => {
  const themed = useThemeStyles(stylesheets);
  const name = getFullname({ user });
  const person = (
    <>
      <ContactImage user={user} />
      <View style={main.texts}>
        <View style={main.nameLine}>
          {hasCrown && <SubscriberCrown size={16} />}
          <Text numberOfLines={1} style={main.name}>
            {name}
          </Text>
        </View>
        {startTime != null && <Text style={main.date}>{formatLongDate(startTime)}</Text>}
      </View>
    </>
  );
  return (
    <View style={themed(["row", hasMore && "rowWithLine"])}>
      {user ? (
        <>
          <Touchable
            onPress={generateGoToRoute({
              navigation,
              params: { id: user.id },
              routeName: "InstructorUserProfile",
            })}
            style={main.person}
          >
            {person}
          </Touchable>
          <Button
            aria-label={`Message ${name}`}
            imageShouldTint={false}
            onPress={generateGoToRoute({
              navigation,
              params: { userId: user.id },
              routeName: "DirectMessage",
            })}
            prependImage={messageIcon}
          >
            Message
          </Button>
        </>
      ) : (
        <View style={main.person}>{person}</View>
      )}
    </View>
  );
};
