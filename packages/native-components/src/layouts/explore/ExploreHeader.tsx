/*
 * Draws the bar with the search field, a button to its left and, on iOS, a map button for members
 * with venue access. The search text and the state of the venue list belong to the caller, while
 * the map is opened through the Redux store.
 */
import { View } from "react-native";
import { useDispatch } from "react-redux";
import { BackButton } from "../../components/backButton";
import { Icon } from "../../components/icon";
import { ProfileButton } from "../../components/profileButton";
import { Search } from "../../components/search";
import { Touchable } from "../../components/touchable";
import { useLocationGate } from "../../hooks/useLocationGate";
import { useThemeStyles } from "../../hooks/useTheme";
import { reduxStore } from "../../reduxStore";
import { isIos, SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * The search field takes all the width that the buttons leave, so it grows when one of them is
 * absent.
 */
const stylesheets = createStylesheets({
  template: { bar: { borderBottomColor: "border" } },
  main: {
    bar: { alignItems: "center", borderBottomWidth: 1, flexDirection: "row", height: 66 },
    left: { marginLeft: SCREEN_PADDING },
    map: { marginRight: SCREEN_PADDING },
    search: { flex: 1 },
  },
});

/** A button that opens the map of venues. */
const MapButton = () => {
  const dispatch = useDispatch();
  // The action is passed to the location gate as a callback, so the map opens only when the gate
  // calls it.
  const requireLocation = useLocationGate();
  return (
    <Touchable
      aria-label="Map"
      hitSlop={7}
      onPress={() => requireLocation(() => dispatch(reduxStore.explore.actions.openMap()))}
      style={stylesheets.main.map}
    >
      <Icon height={30} name="map" width={30} />
    </Touchable>
  );
};

type ExploreHeaderProps = {
  /** Closes the list of all venues. Null while the list isn't open. */
  closeVenueList: (() => void) | null;
  /**
   * Also decides whether the placeholder of the search field mentions venues.
   */
  hasVenueAccess: boolean;
  /**
   * Guests have no profile button. The left side is then empty unless the venue list is open.
   */
  isSignedIn: boolean;
  search: string;
  setSearch: (search: string) => void;
};

/**
 * The back button replaces the profile button while the venue list is open, for guests as well.
 */
export const ExploreHeader = ({
  closeVenueList,
  hasVenueAccess,
  isSignedIn,
  search,
  setSearch,
}: ExploreHeaderProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed("bar")}>
      {(closeVenueList || isSignedIn) && (
        <View style={stylesheets.main.left}>
          {closeVenueList ? <BackButton onPress={closeVenueList} /> : <ProfileButton />}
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
