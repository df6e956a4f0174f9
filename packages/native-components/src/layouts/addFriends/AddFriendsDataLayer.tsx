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
  // A browser always shows the search: only a text can be left there.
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
      // It lasts until it is ended: in a browser, a press on somebody who was found takes the focus away.
      startSearch={() => setIsSearchOpen(true)}
      tabIndex={tabIndex}
    />
  );
};
