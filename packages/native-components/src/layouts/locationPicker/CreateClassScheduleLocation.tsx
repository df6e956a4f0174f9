import { KeyboardSpacer } from "@quorvale/device";
import { FlatList, View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { Icon } from "../../components/icon";
import { NoResults } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { Search } from "../../components/search";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { RetainedData } from "../../hooks/useRetainedData";
import { useThemeStyles } from "../../hooks/useTheme";
import { getCityDistanceText } from "../../utilities/places";
import type { ClassPlace } from "../classForm";
import { stylesheets } from "./CreateClassScheduleLocation.styles";

type CreateClassScheduleLocationProps = {
  onBack: () => void;
  onChangeSearch: (search: string) => void;
  onSelect: (googlePlaceId: string) => void;
  places: RetainedData<readonly ClassPlace[]>;
  search: string;
};

const { main } = stylesheets;

const getAddressText = ({ address, name, ...location }: ClassPlace): string =>
  [address !== name && address, getCityDistanceText(location)].filter(Boolean).join(", ");

/** Lets the instructor search for the place where a class is held. */
export const CreateClassScheduleLocation = ({
  onBack,
  onChangeSearch,
  onSelect,
  places: { retained, hasFailed, isLoading },
  search,
}: CreateClassScheduleLocationProps) => {
  const themed = useThemeStyles(stylesheets);
  const bottomInsetStyle = useBottomInsetStyle();
  return (
    <ScreenFrame onPressBack={onBack} title="Location">
      <Search onChangeSearch={onChangeSearch} search={search} shouldAutoFocus />
      {search !== "" && (
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          <FlatList
            contentContainerStyle={bottomInsetStyle}
            data={retained}
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ id }) => id}
            ListEmptyComponent={<NoResults />}
            ListFooterComponent={KeyboardSpacer}
            renderItem={({ item }) => (
              <Touchable onPress={() => onSelect(item.id)} style={themed("row")}>
                <Icon name="mapMarker" />
                <View style={main.texts}>
                  <Text style={main.name}>{item.name}</Text>
                  <Text style={main.address}>{getAddressText(item)}</Text>
                </View>
              </Touchable>
            )}
          />
        </AsyncContent>
      )}
    </ScreenFrame>
  );
};
