import { FlatList } from "react-native";
import { ClassCard, type ClassCardClass } from "../../components/classCard";
import { generateKeyExtractor } from "../../graphql";
import type { Navigation } from "../../utilities/navigation";
import { EmptyList } from "./EmptyList";
import { styles } from "./MySchedule.styles";

type RecordingsProps = {
  /** Absent until the first answer. */
  classes?: readonly ClassCardClass[] | null;
  emptyText: string;
  isLoading: boolean;
  navigation: Navigation;
  onRefresh: () => unknown;
};

export const Recordings = ({ classes, emptyText, isLoading, navigation, onRefresh }: RecordingsProps) => (
  <FlatList
    contentContainerStyle={classes?.length ? styles.flatContent : styles.emptyContent}
    data={classes ?? []}
    keyExtractor={generateKeyExtractor()}
    ListEmptyComponent={
      <EmptyList hasFailed={!isLoading && !classes} isLoading={isLoading && !classes} title={emptyText} />
    }
    onRefresh={onRefresh}
    refreshing={isLoading && Boolean(classes)}
    renderItem={({ item }) => <ClassCard {...item} containerStyle={styles.row} navigation={navigation} />}
    style={styles.list}
  />
);
