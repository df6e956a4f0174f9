import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";
import { ActivityFilter } from "../activityFilter";
import { ToggleFilter } from "../toggleFilter";

const styles = StyleSheet.create({
  chips: { alignItems: "center", gap: 8, paddingHorizontal: SCREEN_PADDING },
  // High enough for what a finger needs around a chip.
  row: { flexGrow: 0, height: 44 },
});

type ListFiltersProps = {
  /** The chips of the list, after the one of the favorites. */
  children: ReactNode;
  isActivityHidden?: boolean | null;
};

/** What narrows a list that stands below. Each filter writes the parameters of the screen around it. */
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
