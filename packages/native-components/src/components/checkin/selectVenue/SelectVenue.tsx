import { KeyboardSpacer } from "@quorvale/device";
import { FlatList, StyleSheet } from "react-native";
import { useBottomInsetStyle } from "../../../hooks/useBottomInsetStyle";
import { AsyncContent } from "../../asyncContent";
import { GymItem, type GymItemGym } from "../../gymItem";
import { NoResults } from "../../infoScreen";
import { ScreenFrame } from "../../screenFrame";
import { Search } from "../../search";

type SelectVenueProps = {
  gyms: readonly GymItemGym[];
  hasFailed: boolean;
  isLoading: boolean;
  onBack: () => void;
  onSelect: (gymId: number) => void;
  searchText: string;
  setSearchText: (text: string) => void;
};

const styles = StyleSheet.create({ list: { marginTop: 8 } });

export const SelectVenue = ({
  gyms,
  hasFailed,
  isLoading,
  onBack,
  onSelect,
  searchText,
  setSearchText,
}: SelectVenueProps) => (
  <ScreenFrame onPressBack={onBack} title="Choose Venue">
    <Search onChangeSearch={setSearchText} search={searchText} shouldAutoFocus />
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
      <FlatList
        contentContainerStyle={useBottomInsetStyle()}
        data={gyms}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<NoResults />}
        ListFooterComponent={KeyboardSpacer}
        renderItem={({ item }) => <GymItem {...item} onPress={() => onSelect(item.id)} />}
        style={styles.list}
      />
    </AsyncContent>
  </ScreenFrame>
);
