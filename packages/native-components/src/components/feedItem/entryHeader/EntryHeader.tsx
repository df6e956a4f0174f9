import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { PersonNameLink, PersonPictureLink } from "../../personLink";
import { Text } from "../../text";
import type { FeedPerson } from "../FeedItem.fragments";
import { stylesheets } from "./EntryHeader.styles";

type EntryHeaderProps = {
  /** Goes on after the name. */
  children?: ReactNode;
  /** The line below: when it was, and for whom it is. */
  details: string;
  user: FeedPerson | null;
};

/** Who did it, with whom and when. */
export const EntryHeader = ({ children, details, user }: EntryHeaderProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={stylesheets.main.row}>
      <PersonPictureLink user={user} />
      <View style={stylesheets.main.texts}>
        <Text>
          {user && <PersonNameLink user={user} />}
          {children}
        </Text>
        <Text style={themed("details")}>{details}</Text>
      </View>
    </View>
  );
};
