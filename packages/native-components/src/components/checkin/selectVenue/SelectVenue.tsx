import { KeyboardRoom } from "@quorvale/device";
import { FlatList, StyleSheet } from "react-native";
import { generateKeyExtractor } from "../../../graphql";
import { useEndPadding } from "../../../hooks/useEndPadding";
import { FirstAnswer } from "../../firstAnswer";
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
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
      <FlatList
        contentContainerStyle={useEndPadding()}
        data={gyms}
        keyboardShouldPersistTaps="handled"
        keyExtractor={generateKeyExtractor()}
        ListEmptyComponent={<NoResults />}
        ListFooterComponent={KeyboardRoom}
        renderItem={({ item }) => <GymItem {...item} onPress={() => onSelect(item.id)} />}
        style={styles.list}
      />
    </FirstAnswer>
  </ScreenFrame>
);
