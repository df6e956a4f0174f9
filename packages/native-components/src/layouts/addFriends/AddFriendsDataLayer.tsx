import { useState } from "react";
import { Keyboard } from "react-native";
import type { ScreenProps } from "../../routes";
import { AddFriends, type TabIndex } from "./AddFriends";

export const AddFriendsDataLayer = ({ navigation }: ScreenProps<"AddFriends">) => {
  const [isSearching, setIsSearching] = useState(false);
  const [search, setSearch] = useState("");
  const [tabIndex, setTabIndex] = useState<TabIndex>("FACEBOOK");
  const endSearch = () => {
    Keyboard.dismiss();
    setIsSearching(false);
    setSearch("");
  };
  return (
    <AddFriends
      endSearch={endSearch}
      isSearching={isSearching}
      navigation={navigation}
      search={search}
      setSearch={setSearch}
      setTabIndex={setTabIndex}
      // It lasts until it is ended: in a browser, a press on somebody who was found takes the focus away.
      startSearch={() => setIsSearching(true)}
      tabIndex={tabIndex}
    />
  );
};
