import { useIsFocused } from "@react-navigation/native";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "../../components/button";
import { type Part, Sequence } from "../../components/sequence";
import { TabBar } from "../../components/tabBar";
import { withTheme } from "../../hooks/withTheme";
import type { GetGeoLocation } from "../../routes";
import { isWeb } from "../../utilities/platform";
import { topPadding } from "../../utilities/safeArea";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./Explore.styles";
import { ExploreHeader } from "./header";
import { ExploreMap } from "./map";
import type { Standpoint } from "./rails";
import { SearchResults } from "./searchResults";
import { TopMenu } from "./topMenu";

type ExploreProps = {
  closeAllGyms: (() => void) | null;
  findMore: () => void;
  getGeoLocation: GetGeoLocation;
  hasVenueAccess: boolean;
  isSignedIn: boolean;
  parts: readonly Part[];
  search: string;
  setSearch: (search: string) => void;
  /** None for those who don't need it here. */
  signIn: (() => void) | null;
  standpoint: Standpoint;
  theme?: Theme;
};

const ExploreView = ({
  closeAllGyms,
  findMore,
  getGeoLocation,
  hasVenueAccess,
  isSignedIn,
  parts,
  search,
  setSearch,
  signIn,
  standpoint,
  theme,
}: ExploreProps) => {
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  return (
    <View
      style={getThemeStyles({
        styleKeys: "screen",
        stylesheets,
        theme,
        custom: { paddingTop: topPadding({ insets }) },
      })}
    >
      {signIn && <TopMenu signIn={signIn} />}
      {/* The prompts for instructors and for updates go here. They take no room. */}
      <ExploreHeader
        closeAllGyms={closeAllGyms}
        hasVenueAccess={hasVenueAccess}
        isSignedIn={isSignedIn}
        search={search}
        setSearch={setSearch}
      />
      {/* Whoever ends the search finds all as it was, without a wait. */}
      <View style={[stylesheets.main.content, !!search && stylesheets.main.hidden]}>
        <Sequence
          footer={
            <View style={stylesheets.main.findMore}>
              <Button onPress={findMore} size="medium">
                Find More Classes
              </Button>
            </View>
          }
          isSeen={isFocused && !search}
          parts={parts}
        />
      </View>
      {!!search && (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={stylesheets.main.content}
        >
          <SearchResults search={search} standpoint={standpoint} />
        </ScrollView>
      )}
      <TabBar currentRoute="Explore" getGeoLocation={getGeoLocation} />
      {hasVenueAccess && !isWeb && <ExploreMap getGeoLocation={getGeoLocation} />}
    </View>
  );
};

export const Explore = withTheme(ExploreView);
