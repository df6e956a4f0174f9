import { KeyboardRoom } from "@quorvale/device";
import { FlatList, View } from "react-native";
import { Icon } from "../../components/icon";
import { ScreenFrame } from "../../components/screenFrame";
import { Search } from "../../components/search";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { withTheme } from "../../hooks/withTheme";
import { getTownText } from "../../utilities/places";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import type { ClassPlace } from "../classForm";
import { stylesheets } from "./CreateClassScheduleLocation.styles";

type CreateClassScheduleLocationProps = {
  onBack: () => void;
  onChangeSearch: (search: string) => void;
  onSelect: (googlePlaceId: string) => void;
  placeResults: readonly ClassPlace[];
  search: string;
  theme?: Theme;
};

const { main } = stylesheets;

const getAddressLine = ({ address, name, ...town }: ClassPlace): string =>
  [address !== name && address, getTownText(town)].filter(Boolean).join(", ");

const CreateClassScheduleLocationView = ({
  onBack,
  onChangeSearch,
  onSelect,
  placeResults,
  search,
  theme,
}: CreateClassScheduleLocationProps) => (
  <ScreenFrame onPressBack={onBack} title="Location">
    <Search onChangeSearch={onChangeSearch} search={search} shouldAutoFocus />
    <FlatList
      data={placeResults}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ id }) => id}
      ListFooterComponent={KeyboardRoom}
      renderItem={({ item }) => (
        <Touchable
          onPress={() => onSelect(item.id)}
          style={getThemeStyles({ styleKeys: "row", stylesheets, theme })}
        >
          <Icon name="mapMarker" />
          <View style={main.texts}>
            <Text style={main.name}>{item.name}</Text>
            <Text style={main.address}>{getAddressLine(item)}</Text>
          </View>
        </Touchable>
      )}
    />
  </ScreenFrame>
);

/** Finds the place where a class is held. */
export const CreateClassScheduleLocation = withTheme(CreateClassScheduleLocationView);
