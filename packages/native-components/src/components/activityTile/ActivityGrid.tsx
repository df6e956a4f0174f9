import type { ReactElement } from "react";
import { FlatList, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { generateKeyExtractor } from "../../graphql";
import { SCREEN_PADDING } from "../../utilities/platform";
import { bottomPadding } from "../../utilities/safeArea";

type ActivityGridProps<Activity> = {
  activities?: readonly Activity[];
  renderActivity: (activity: Activity) => ReactElement;
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: SCREEN_PADDING - 5, paddingTop: 16 },
  row: { justifyContent: "center" },
});

const keyExtractor = generateKeyExtractor();

/** The tiles of all activities, three in a row. */
export const ActivityGrid = <Activity extends { readonly id: number }>({
  activities,
  renderActivity,
}: ActivityGridProps<Activity>) => {
  const insets = useSafeAreaInsets();
  return (
    <FlatList
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.list, { paddingBottom: bottomPadding({ insets }) }]}
      data={activities}
      keyExtractor={keyExtractor}
      numColumns={3}
      renderItem={({ item }) => renderActivity(item)}
      showsVerticalScrollIndicator={false}
    />
  );
};
