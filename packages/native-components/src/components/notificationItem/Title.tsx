import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { goForward } from "../../utilities/navigation";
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
    /** What the person did. It goes on after the name. */
    description: string;
    /** Ends the sentence with something that leads elsewhere. */
    descriptionEnd?: ReactNode;
    /** Stands before the name. */
    prependDescription?: string;
    /** Where a press on the row leads. */
    target?: NavigationTarget;
    user: Person | null;
  };

/** The row of what a person did. Their picture and their name lead to their page. */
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
  const onPress = target && (() => goForward({ navigation, ...target }));
  const sentenceStyle = themed("sentence");
  return (
    <PressArea onPress={onPress} style={themed(["row", seenTime == null && "rowUnseen"])}>
      <PersonPictureLink user={user} />
      <View style={stylesheets.main.texts}>
        <Text>
          {prependDescription && <Text style={sentenceStyle}>{`${prependDescription} `}</Text>}
          {user && <PersonNameLink user={user} />}
          {user && " "}
          {/* For a screen reader this is what leads on: the row around it is no control, but takes the fingers. */}
          <Text {...(onPress && { onPress, onStartShouldSetResponder: () => false })} style={sentenceStyle}>
            {description}
          </Text>
          {descriptionEnd}
        </Text>
        <NotificationTime {...timeProps} seenTime={seenTime} />
        {children}
      </View>
    </PressArea>
  );
};
