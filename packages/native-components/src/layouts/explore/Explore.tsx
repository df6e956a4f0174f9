import { KeyboardSpacer } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "../../components/button";
import { ExplorePrompts } from "../../components/explorePrompts";
import { type LazySection, LazySections } from "../../components/lazySections";
import { TabBar } from "../../components/tabBar";
import { useThemeStyles } from "../../hooks/useTheme";
import { loadable } from "../../utilities/components";
import { isWeb } from "../../utilities/platform";
import { topPadding } from "../../utilities/safeArea";
import { stylesheets } from "./Explore.styles";
import { ExploreHeader } from "./ExploreHeader";
import { ExploreMap } from "./map";
import { SearchResults } from "./searchResults";
import { TopMenu } from "./TopMenu";

const InstructorsSidePanel = loadable(() =>
  import("../../components/instructorsSidePanel").then((m) => m.InstructorsSidePanel),
);

type ExploreProps = {
  closeVenueList: (() => void) | null;
  findMore: () => void;
  hasVenueAccess: boolean;
  isSignedIn: boolean;
  sections: readonly LazySection[];
  search: string;
  setSearch: (search: string) => void;
  /**
   * Whether the window is wide enough to show the instructors beside the other sections. The header and the
   * tab bar are then hidden.
   */
  shouldAllowWideScreen: boolean;
  /** Null for signed-in users and in browsers, where the screen needs no sign-in button. */
  signIn: (() => void) | null;
};

export const Explore = ({
  closeVenueList,
  findMore,
  hasVenueAccess,
  isSignedIn,
  sections,
  search,
  setSearch,
  shouldAllowWideScreen,
  signIn,
}: ExploreProps) => {
  const themed = useThemeStyles(stylesheets);
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  return (
    <View style={themed("screen", { paddingTop: topPadding({ insets }) })}>
      {signIn && <TopMenu signIn={signIn} />}
      <ExplorePrompts />
      {!shouldAllowWideScreen && (
        <ExploreHeader
          closeVenueList={closeVenueList}
          hasVenueAccess={hasVenueAccess}
          isSignedIn={isSignedIn}
          search={search}
          setSearch={setSearch}
        />
      )}
      {/* The sections stay mounted during a search. Otherwise, they would have to load again afterwards. */}
      <View
        style={[
          stylesheets.main.content,
          shouldAllowWideScreen && stylesheets.main.columns,
          !!search && stylesheets.main.hidden,
        ]}
      >
        {shouldAllowWideScreen && <InstructorsSidePanel />}
        <LazySections
          footer={
            <View style={stylesheets.main.findMore}>
              <Button onPress={findMore} size="medium">
                Find More Classes
              </Button>
            </View>
          }
          isVisible={isFocused && !search}
          // Mounts the list again after a login, which changes the sections and their order.
          key={String(isSignedIn)}
          sections={sections}
        />
      </View>
      {!!search && (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={stylesheets.main.content}
        >
          <SearchResults searchText={search} />
          <KeyboardSpacer />
        </ScrollView>
      )}
      {!shouldAllowWideScreen && <TabBar currentRoute="Explore" />}
      {hasVenueAccess && !isWeb && <ExploreMap />}
    </View>
  );
};
