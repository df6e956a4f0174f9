import { FlatList, StyleSheet } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ClassCard, type ClassCardClass } from "../../components/classCard";
import { DayPicker } from "../../components/dayPicker";
import { InfoScreen } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { Navigation } from "../../utilities/navigation";
import { SCREEN_PADDING } from "../../utilities/platform";

type VenueScheduleProps = {
  /** The classes of the selected day. */
  classes: readonly ClassCardClass[];
  day: number;
  hasFailed: boolean;
  id: number;
  isLoading: boolean;
  isRefreshing: boolean;
  navigation: Navigation;
  onRefresh: () => void;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 24, paddingHorizontal: SCREEN_PADDING, paddingVertical: 24 },
  empty: { paddingHorizontal: 42 - SCREEN_PADDING },
});

export const VenueSchedule = ({
  classes,
  day,
  hasFailed,
  id,
  isLoading,
  isRefreshing,
  navigation,
  onRefresh,
}: VenueScheduleProps) => (
  <ScreenFrame backupParams={{ gymId: id }} backupRouteName="VenueProfile" title="Schedule">
    <DayPicker />
    <FlatList
      contentContainerStyle={[styles.content, useBottomInsetStyle()]}
      data={classes}
      // Remounts the list for each day, so that it starts at the top.
      key={day}
      ListEmptyComponent={
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          <InfoScreen style={styles.empty} title="No activities scheduled on this day" />
        </AsyncContent>
      }
      onRefresh={onRefresh}
      refreshing={isRefreshing}
      renderItem={({ item }) => <ClassCard {...item} navigation={navigation} />}
    />
  </ScreenFrame>
);
