import { KeyboardRoom } from "@quorvale/device";
import { FlatList, View } from "react-native";
import { FirstAnswer } from "../../components/firstAnswer";
import { Icon } from "../../components/icon";
import { NoResults } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { Search } from "../../components/search";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useEndPadding } from "../../hooks/useEndPadding";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import { useThemeStyles } from "../../hooks/useTheme";
import { getTownText } from "../../utilities/places";
import type { ClassPlace } from "../classForm";
import { stylesheets } from "./CreateClassScheduleLocation.styles";

type CreateClassScheduleLocationProps = {
  onBack: () => void;
  onChangeSearch: (search: string) => void;
  onSelect: (googlePlaceId: string) => void;
  places: LastAnswer<readonly ClassPlace[]>;
  search: string;
};

const { main } = stylesheets;

const getAddressLine = ({ address, name, ...town }: ClassPlace): string =>
  [address !== name && address, getTownText(town)].filter(Boolean).join(", ");

/** Finds the place where a class is held. */
export const CreateClassScheduleLocation = ({
  onBack,
  onChangeSearch,
  onSelect,
  places: { answer, hasFailed, isLoading },
  search,
}: CreateClassScheduleLocationProps) => {
  const themed = useThemeStyles(stylesheets);
  const endPadding = useEndPadding();
  return (
    <ScreenFrame onPressBack={onBack} title="Location">
      <Search onChangeSearch={onChangeSearch} search={search} shouldAutoFocus />
      {search !== "" && (
        <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
          <FlatList
            contentContainerStyle={endPadding}
            data={answer}
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ id }) => id}
            ListEmptyComponent={<NoResults />}
            ListFooterComponent={KeyboardRoom}
            renderItem={({ item }) => (
              <Touchable onPress={() => onSelect(item.id)} style={themed("row")}>
                <Icon name="mapMarker" />
                <View style={main.texts}>
                  <Text style={main.name}>{item.name}</Text>
                  <Text style={main.address}>{getAddressLine(item)}</Text>
                </View>
              </Touchable>
            )}
          />
        </FirstAnswer>
      )}
    </ScreenFrame>
  );
};
