import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";
import { ActivityFilter } from "../activityFilter";
import { ToggleFilter } from "../toggleFilter";

const styles = StyleSheet.create({
  chips: { alignItems: "center", gap: 8, paddingHorizontal: SCREEN_PADDING },
  // The row is higher than the chips, to leave room for their touch area.
  row: { flexGrow: 0, height: 44 },
});

type ListFiltersProps = {
  /** The filters that only this list has, shown after the "Favorites" filter. */
  children: ReactNode;
  isActivityHidden?: boolean | null;
};

/** The filters above a list. Each filter stores its value in the route parameters of the current screen. */
export const ListFilters = ({ children, isActivityHidden }: ListFiltersProps) => (
  <View>
    {!isActivityHidden && <ActivityFilter />}
    <ScrollView
      contentContainerStyle={styles.chips}
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      <ToggleFilter hideUnauthed paramsKey="isFavorite" title="Favorites" />
      {children}
    </ScrollView>
  </View>
);
