/*
 * Renders the Explore header: a button on the left, the search box, and on iOS a map button for
 * users with venue access. It holds no state, so the parent passes in the search text and gets
 * changes back through `setSearch`.
 */
import { View } from "react-native";
import { BackButton } from "../../../components/backButton";
import { ProfileButton } from "../../../components/profileButton";
import { Search } from "../../../components/search";
import { useThemeStyles } from "../../../hooks/useTheme";
import { isIos } from "../../../utilities/platform";
import { stylesheets } from "./ExploreHeader.styles";
import { MapButton } from "./MapButton";

type ExploreHeaderProps = {
  /** Leaves the list of all venues; none while it isn't shown. */
  closeAllGyms: (() => void) | null;
  hasVenueAccess: boolean;
  isSignedIn: boolean;
  search: string;
  setSearch: (search: string) => void;
};

export const ExploreHeader = ({
  closeAllGyms,
  hasVenueAccess,
  isSignedIn,
  search,
  setSearch,
}: ExploreHeaderProps) => {
  const themed = useThemeStyles(stylesheets);
  // The back button takes precedence over the profile button. A signed-out user with no list to
  // leave gets neither, and the left margin goes with them.
  return (
    <View style={themed("bar")}>
      {(closeAllGyms || isSignedIn) && (
        <View style={stylesheets.main.left}>
          {closeAllGyms ? <BackButton onPress={closeAllGyms} /> : <ProfileButton />}
        </View>
      )}
      <Search
        onChangeSearch={setSearch}
        placeholderText={hasVenueAccess ? "Search Instructors and Venues" : "Search Instructors"}
        returnKeyType="done"
        search={search}
        style={stylesheets.main.search}
      />
      {isIos && hasVenueAccess && <MapButton />}
    </View>
  );
};
