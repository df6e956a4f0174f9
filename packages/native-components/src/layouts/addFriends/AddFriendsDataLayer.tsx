import { useState } from "react";
import { Keyboard } from "react-native";
import { useSelector } from "react-redux";
import { selectHasFeedTab } from "../../components/tabBar";
import { useBackHandler } from "../../hooks/useBackHandler";
import { isWeb } from "../../utilities/platform";
import { AddFriends, type TabIndex } from "./AddFriends";

export const AddFriendsDataLayer = () => {
  const hasFeedTab = useSelector(selectHasFeedTab);
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  const [search, setSearch] = useState("");
  const [tabIndex, setTabIndex] = useState<TabIndex>("FACEBOOK");
  const endSearch = () => {
    Keyboard.dismiss();
    setIsSearchOpen(false);
    setSearch("");
  };
  // In browsers, the search is always open. There, "Back" first clears the search text, and only then leaves
  // the screen.
  const isSearching = isWeb ? !!search : isSearchOpen;
  useBackHandler(isSearching, endSearch);
  return (
    <AddFriends
      backupRouteName={hasFeedTab ? "Feed" : "Explore"}
      endSearch={endSearch}
      isSearching={isSearching}
      search={search}
      setSearch={setSearch}
      setTabIndex={setTabIndex}
      // Called when the search field gets focus. The search stays open until the user presses "Back" or
      // clears the text.
      startSearch={() => setIsSearchOpen(true)}
      tabIndex={tabIndex}
    />
  );
};
