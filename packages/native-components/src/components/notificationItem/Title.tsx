import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute } from "../../utilities/navigation";
import { PersonNameLink, PersonPictureLink } from "../personLink";
import { PressArea } from "../pressArea";
import { Text } from "../text";
import type { NotificationBaseProps, Person } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import type { NavigationTarget } from "./NotificationItem.utils";
import { NotificationTime, type NotificationTimeProps } from "./NotificationTime";

type TitleProps = NotificationBaseProps &
  NotificationTimeProps & {
    children?: ReactNode;
    /** The part of the sentence after the person's name, which says what they did. */
    description: string;
    /** The end of the sentence, if it has a link of its own. */
    descriptionEnd?: ReactNode;
    /** Text before the name. */
    prependDescription?: string;
    /** The screen that a press on the row opens. */
    target?: NavigationTarget;
    user: Person | null;
  };

/** A row about something that a person did. Their picture and name open their profile. */
export const Title = ({
  children,
  description,
  descriptionEnd,
  prependDescription,
  seenTime,
  target,
  user,
  ...timeProps
}: TitleProps) => {
  const themed = useThemeStyles(stylesheets);
  const navigation = useNavigation();
  const onPress = target && generateGoToRoute({ navigation, ...target });
  const sentenceStyle = themed("sentence");
  return (
    <PressArea onPress={onPress} style={themed(["row", seenTime == null && "rowUnseen"])}>
      <PersonPictureLink user={user} />
      <View style={stylesheets.main.texts}>
        <Text>
          {prependDescription && <Text style={sentenceStyle}>{`${prependDescription} `}</Text>}
          {user && <PersonNameLink user={user} />}
          {user && " "}
          {/* Makes this text a link for screen readers, because they don't recognize the row as a control.
              The row itself handles touches. */}
          <Text {...(onPress && { onPress, onStartShouldSetResponder: () => false })} style={sentenceStyle}>
            {description}
          </Text>
          {/* Without this space between them, an iPhone's screen reader would combine both links into one. */}
          {descriptionEnd && " "}
          {descriptionEnd}
        </Text>
        <NotificationTime {...timeProps} seenTime={seenTime} />
        {children}
      </View>
    </PressArea>
  );
};
