/*
 * Draws a search box above either the search results or the selected tab. The component keeps no
 * state of its own: the parent passes in the text, the tab and whether a search is running, and
 * changes them in the callbacks. Focusing the box calls `startSearch`, and clearing it calls
 * `endSearch`.
 */
import { View } from "react-native";
import { ScreenFrame } from "../../components/screenFrame";
import { Search } from "../../components/search";
import { Tabs } from "../../components/tabs";
import { useThemeStyles } from "../../hooks/useTheme";
import type { RouteName } from "../../routes";
import { isWeb } from "../../utilities/platform";
import { stylesheets } from "./AddFriends.styles";
import { ContactsTab } from "./contactsTab";
import { FacebookTab } from "./facebookTab";
import { tabIcons } from "./icons";
import { SearchResults } from "./searchResults";

/**
 * A new value also needs its own case below, because everything except "FACEBOOK" shows the
 * contacts.
 */
export type TabIndex = "CONTACTS" | "FACEBOOK";

type AddFriendsProps = {
  /** The screen that "Back" opens if there is no previous one. */
  backupRouteName: RouteName;
  /**
   * Also handles "Back" during a search, so that it returns to the tabs instead of leaving the
   * screen.
   */
  endSearch: () => void;
  isSearching: boolean;
  search: string;
  setSearch: (search: string) => void;
  setTabIndex: (tabIndex: TabIndex) => void;
  startSearch: () => void;
  tabIndex: TabIndex;
};

/**
 * Without `as const`, each `index` would widen to a string and no longer fit `TabIndex`.
 */
const TABS = [
  { index: "FACEBOOK", prependIcon: tabIcons.facebook, title: "Facebook" },
  { index: "CONTACTS", prependIcon: tabIcons.contacts, title: "Contacts" },
] as const;

export const AddFriends = ({
  backupRouteName,
  endSearch,
  isSearching,
  search,
  setSearch,
  setTabIndex,
  startSearch,
  tabIndex,
}: AddFriendsProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <ScreenFrame
      backupRouteName={backupRouteName}
      onPressBack={isSearching ? endSearch : undefined}
      title="Add Friends"
    >
      <View style={themed("search")}>
        <Search
          onChangeSearch={setSearch}
          onClear={endSearch}
          onFocus={startSearch}
          placeholderText="Search People on Quorvale"
          search={search}
        />
      </View>
      {/* Browsers always show the search results. The Facebook and contacts tabs only exist on phones. */}
      {isSearching || isWeb ? (
        <SearchResults search={search} />
      ) : (
        <>
          <View style={stylesheets.main.tabs}>
            <Tabs index={tabIndex} onChange={setTabIndex} tabs={TABS} />
          </View>
          {tabIndex === "FACEBOOK" ? <FacebookTab /> : <ContactsTab />}
        </>
      )}
    </ScreenFrame>
  );
};
