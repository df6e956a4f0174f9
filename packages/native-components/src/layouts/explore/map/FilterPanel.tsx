/*
 * Slides the activity filter in and out at the bottom of the map. `SlidingPanel` does the
 * animation and unmounts the content once it is hidden.
 */
import { View } from "react-native";
import { ActivityFilter } from "../../../components/activityFilter";
import { CloseButton } from "../../../components/closeButton";
import { Text } from "../../../components/text";
import { useThemeStyles } from "../../../hooks/useTheme";
import { PANEL_HEIGHT, stylesheets } from "./ExploreMap.styles";
import { SlidingPanel } from "./SlidingPanel";

type FilterPanelProps = { closeFilter: () => void; isOpen: boolean };

export const FilterPanel = ({ closeFilter, isOpen }: FilterPanelProps) => {
  const themed = useThemeStyles(stylesheets);
  // An open panel rests at 0, and null sends it 270 + 50 = 320 points down. `ActivityFilter` gets
  // no callback here; the map's data layer reads the activity from the route's params.
  return (
    <SlidingPanel bottom={isOpen ? 0 : null} height={PANEL_HEIGHT}>
      <View style={themed("panel")}>
        <Text role="heading" style={stylesheets.main.panelTitle}>
          FILTERS
        </Text>
        <ActivityFilter showAdd={false} />
        <CloseButton onPress={closeFilter} style={stylesheets.main.panelClose} />
      </View>
    </SlidingPanel>
  );
};
