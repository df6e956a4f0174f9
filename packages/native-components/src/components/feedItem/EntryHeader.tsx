import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { createStylesheets } from "../../utilities/theme";
import { PersonNameLink, PersonPictureLink } from "../personLink";
import { Text } from "../text";
import type { FeedPerson } from "./FeedItem.fragments";

type EntryHeaderProps = {
  /** Goes on after the name. */
  children?: ReactNode;
  /** The line below: when it was, and for whom it is. */
  details: string;
  user: FeedPerson | null;
};

/** The entry's own button stands beside it. */
const ROOM_FOR_OPTIONS = 36;

const stylesheets = createStylesheets({
  template: { details: { color: "components.feedItem.dateText" } },
  main: {
    details: { fontSize: 12, marginTop: 3 },
    row: { alignItems: "center", flexDirection: "row", gap: 10, paddingRight: ROOM_FOR_OPTIONS },
    texts: { flex: 1 },
  },
});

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
