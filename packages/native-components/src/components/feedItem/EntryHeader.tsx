import type { ReactNode } from "react";
import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { isIos } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";
import { PersonNameLink, PersonPictureLink } from "../personLink";
import { Text } from "../text";
import type { FeedPerson } from "./FeedItem.fragments";

type EntryHeaderProps = {
  /** The text after the member's name. */
  children?: ReactNode;
  /** The second line: the time of the entry and, for a visit, who can see it. */
  details: string;
  user: FeedPerson | null;
};

/** Space for the entry's options button. */
const ROOM_FOR_OPTIONS = 36;

const stylesheets = createStylesheets({
  template: { details: { color: "components.feedItem.dateText" } },
  main: {
    details: { fontSize: 12, marginTop: 3 },
    row: { alignItems: "center", flexDirection: "row", gap: 10, paddingRight: ROOM_FOR_OPTIONS },
    texts: { flex: 1 },
  },
});

/** Shows which member did something, with whom and when. */
export const EntryHeader = ({ children, details, user }: EntryHeaderProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={stylesheets.main.row}>
      <PersonPictureLink user={user} />
      <View style={stylesheets.main.texts}>
        {/* After scrolling, an iPhone's screen reader presses a link without other text at its old place. So it
            only gets the picture, which has the same name and link. */}
        <Text accessible={isIos && !children ? false : undefined}>
          {user && <PersonNameLink user={user} />}
          {children}
        </Text>
        <Text style={themed("details")}>{details}</Text>
      </View>
    </View>
  );
};
