import { FlatList } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ClassCard, type ClassCardClass } from "../../components/classCard";
import { InfoScreen } from "../../components/infoScreen";
import type { Navigation } from "../../utilities/navigation";
import { styles } from "./MySchedule.styles";

type RecordingsProps = {
  classes: readonly ClassCardClass[];
  emptyText: string;
  hasFailed: boolean;
  isLoading: boolean;
  isRefreshing: boolean;
  navigation: Navigation;
  onRefresh: () => unknown;
};

export const Recordings = ({
  classes,
  emptyText,
  hasFailed,
  isLoading,
  isRefreshing,
  navigation,
  onRefresh,
}: RecordingsProps) => (
  <FlatList
    contentContainerStyle={classes.length ? styles.flatContent : styles.emptyContent}
    data={classes}
    ListEmptyComponent={
      <AsyncContent hasFailed={hasFailed} isLoading={isLoading} style={styles.empty}>
        <InfoScreen style={styles.empty} title={emptyText} />
      </AsyncContent>
    }
    onRefresh={onRefresh}
    refreshing={isRefreshing}
    renderItem={({ item }) => <ClassCard {...item} containerStyle={styles.row} navigation={navigation} />}
    style={styles.list}
  />
);
