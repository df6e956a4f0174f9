/*
 * Shows the floating button that opens the filter panel. It displays an icon while no filter is
 * active and a badge with the count otherwise. Its position depends on whether a venue card is in
 * view below it.
 */
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Picture } from "../../../components/picture";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useThemeStyles } from "../../../hooks/useTheme";
import { bottomPadding } from "../../../utilities/safeArea";
import { CARD_BOTTOM, CARD_HEIGHT, stylesheets } from "./ExploreMap.styles";

type FilterButtonProps = {
  filtersCount: number;
  isAboveCard: boolean;
  openFilter: () => void;
};

const filterIcon = { paths: ["M3 6V8H21V6ZM6 11V13H18V11ZM10 16V18H14V16Z"] };

export const FilterButton = ({ filtersCount, isAboveCard, openFilter }: FilterButtonProps) => {
  const themed = useThemeStyles(stylesheets);
  const insets = useSafeAreaInsets();
  const { main } = stylesheets;
  // With a card, the row sits at 28 + 116 + 18 = 162, which leaves 18 points above the card;
  // without one it sits at 24. The safe-area padding comes on top. The row spans the full width,
  // so `box-none` is needed to let touches beside the button reach the map.
  return (
    <View
      pointerEvents="box-none"
      style={[
        main.filterRow,
        {
          bottom: isAboveCard ? CARD_BOTTOM + CARD_HEIGHT + 18 : 24,
          paddingBottom: bottomPadding({ insets }),
        },
      ]}
    >
      <Touchable onPress={openFilter} style={themed("filterButton")}>
        {!filtersCount && <Picture height={16} source={filterIcon} width={16} />}
        <Text style={main.filterText}>FILTERS</Text>
        {filtersCount > 0 && (
          <View style={main.badge}>
            <Text style={main.badgeText}>{filtersCount}</Text>
          </View>
        )}
      </Touchable>
    </View>
  );
};
