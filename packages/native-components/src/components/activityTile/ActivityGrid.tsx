import type { ReactElement } from "react";
import { FlatList, StyleSheet } from "react-native";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { SCREEN_PADDING } from "../../utilities/platform";

type ActivityGridProps<Activity> = {
  activities?: readonly Activity[];
  renderActivity: (activity: Activity) => ReactElement;
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: SCREEN_PADDING - 5, paddingTop: 16 },
  row: { justifyContent: "center" },
});

/** Shows a tile for each activity, three in a row. */
export const ActivityGrid = <Activity extends { readonly id: number }>({
  activities,
  renderActivity,
}: ActivityGridProps<Activity>) => {
  const bottomInsetStyle = useBottomInsetStyle();
  return (
    <FlatList
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.list, bottomInsetStyle]}
      data={activities}
      numColumns={3}
      renderItem={({ item }) => renderActivity(item)}
      showsVerticalScrollIndicator={false}
    />
  );
};
