import { KeyboardSpacer } from "@quorvale/device";
import { FlatList } from "react-native";
import type { RetainedData } from "../../hooks/useRetainedData";
import { useThemeStyles } from "../../hooks/useTheme";
import { AsyncContent } from "../asyncContent";
import { Picture } from "../picture";
import { ScreenFrame } from "../screenFrame";
import { Search } from "../search";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { Activities } from "./ActivityPicker.operations";
import { stylesheets } from "./ActivityPicker.styles";
import { filterActivities } from "./ActivityPicker.utils";

type ActivityPickerProps = {
  activities: RetainedData<Activities>;
  isSaving?: boolean;
  onBack?: () => void;
  onChangeSearch: (search: string) => void;
  onSelect?: (activityId: number) => void;
  search: string;
};

const { main } = stylesheets;

export const ActivityPicker = ({
  activities: { retained, hasFailed, isLoading },
  isSaving,
  onBack,
  onChangeSearch,
  onSelect,
  search,
}: ActivityPickerProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <ScreenFrame backupRouteName="Explore" onPressBack={onBack} title="Search Activities">
      <Search onChangeSearch={onChangeSearch} search={search} shouldAutoFocus />
      <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
        <FlatList
          contentContainerStyle={main.listContent}
          data={filterActivities(retained ?? [], search)}
          keyboardShouldPersistTaps="handled"
          ListFooterComponent={KeyboardSpacer}
          renderItem={({ item: { icon, id, name } }) => (
            <Touchable isSending={isSaving} onPress={() => onSelect?.(id)} style={main.row}>
              {icon && <Picture height={20} source={{ uri: icon }} width={30} />}
              <Text numberOfLines={1} style={main.name}>
                {name}
              </Text>
            </Touchable>
          )}
          style={themed("list")}
        />
      </AsyncContent>
    </ScreenFrame>
  );
};
