/*
 * Draws a search field above a list of cities and keeps no state itself. Typing goes out through
 * onChangeSearch, and the parent answers with a new search text and new cities.
 */
import { KeyboardSpacer } from "@quorvale/device";
import { FlatList } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { NoResults } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { Search } from "../../components/search";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { RetainedData } from "../../hooks/useRetainedData";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Cities, City } from "./EditUserLocation.operations";
import { stylesheets } from "./EditUserLocation.styles";

type EditUserLocationProps = {
  cities: RetainedData<Cities>;
  /**
   * Passed to each row as isSending while a location is being saved.
   */
  isSaving: boolean;
  onBack: () => void;
  onChangeSearch: (search: string) => void;
  /**
   * Gets the whole city, since saving needs its coordinates and state as well as its name.
   */
  onSelect: (city: City) => void;
  search: string;
};

/** Lets members choose the city that they live in. A press on a city saves it. */
export const EditUserLocation = ({
  cities: { retained, hasFailed, isLoading },
  isSaving,
  onBack,
  onChangeSearch,
  onSelect,
  search,
}: EditUserLocationProps) => {
  const themed = useThemeStyles(stylesheets);
  // Search stands outside AsyncContent, so loading or failing results don't replace the field
  // while someone types. Persisting handled taps lets the first tap reach a row while the keyboard
  // is open, instead of only closing the keyboard. The key joins four fields because names repeat:
  // two cities called Springfield differ in state and coordinates.
  return (
    <ScreenFrame onPressBack={onBack} title="Location">
      <Search onChangeSearch={onChangeSearch} search={search} shouldAutoFocus />
      <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
        <FlatList
          contentContainerStyle={useBottomInsetStyle()}
          data={retained}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ city, lat, long, state }) => [city, state, lat, long].join()}
          ListEmptyComponent={<NoResults />}
          ListFooterComponent={KeyboardSpacer}
          renderItem={({ item }) => (
            <Touchable isSending={isSaving} onPress={() => onSelect(item)} style={themed("row")}>
              <Text style={stylesheets.main.city}>{item.city}</Text>
              <Text style={stylesheets.main.state}>{item.state}</Text>
            </Touchable>
          )}
        />
      </AsyncContent>
    </ScreenFrame>
  );
};
