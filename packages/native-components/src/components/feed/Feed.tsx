import type { ReactElement } from "react";
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { generateKeyExtractor } from "../../graphql/generateKeyExtractor";
import { SCREEN_PADDING } from "../../utilities/platform";
import { AnchoredScrollView } from "../anchoredScrollView";
import { AsyncContent } from "../asyncContent";
import { Button } from "../button";
import { type FeedEntry, FeedItem } from "../feedItem";
import { InfoScreen } from "../infoScreen";
import { LoadingBox } from "../loadingBox";
import { type RecordHeight, useRowLayouts } from "./useRowLayouts";

export type FeedBaseProps = {
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** What is said in place of the entries where there are none. */
  emptyTitle?: string;
  /**
   * The page that the feed ends, in place of a scroll view around both: within one, all entries would be drawn at once.
   */
  header?: (hasEntries: boolean) => ReactElement;
};

type FeedProps = FeedBaseProps & {
  entries: readonly FeedEntry[];
  hasFailed: boolean;
  isLoading: boolean;
  /** An empty list offers it. */
  onAddFriends?: () => void;
  onRefresh: () => void;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  errorBelowPage: { paddingVertical: 40 },
  loading: { gap: 14, padding: SCREEN_PADDING },
  loadingEntry: { height: 100 },
});

const loadingEntries = (
  <View style={styles.loading}>
    <LoadingBox style={styles.loadingEntry} />
    <LoadingBox style={styles.loadingEntry} />
  </View>
);

const keyExtractor = generateKeyExtractor();

/** The list asks for all its rows again whenever it moves. Those that are the same aren't drawn again. */
const FeedRow = ({ entry, onMeasure }: { entry: FeedEntry; onMeasure: RecordHeight }) => (
  <View onLayout={({ nativeEvent }) => onMeasure(entry.id, nativeEvent.layout.height)}>
    <FeedItem item={entry} />
  </View>
);

export const Feed = ({
  contentContainerStyle,
  emptyTitle,
  entries,
  hasFailed,
  header,
  isLoading,
  onAddFriends,
  onRefresh,
}: FeedProps) => {
  const { getItemLayout, recordHeight } = useRowLayouts();
  return (
    <FlatList
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={entries}
      getItemLayout={getItemLayout}
      // Below a page none of them is in sight at first.
      initialNumToRender={header ? 1 : 2}
      // One that began empty would draw no further rows in a browser before whoever scrolls rests.
      key={String(!header && entries.length > 0)}
      keyExtractor={keyExtractor}
      ListEmptyComponent={
        <AsyncContent
          hasFailed={hasFailed}
          isLoading={isLoading}
          isSmall={Boolean(header)}
          placeholder={header ? loadingEntries : <View />}
          style={header && styles.errorBelowPage}
        >
          {emptyTitle && <InfoScreen title={emptyTitle} />}
          {onAddFriends && (
            <InfoScreen
              button={
                <Button color="blue" onPress={onAddFriends} size="large">
                  Add Friends
                </Button>
              }
              description="Add friends to see what others are doing and start playing together"
              title="It's lonely in here..."
            />
          )}
        </AsyncContent>
      }
      ListHeaderComponent={
        header && (
          <View onLayout={({ nativeEvent }) => recordHeight("page", nativeEvent.layout.height)}>
            {header(entries.length > 0)}
          </View>
        )
      }
      maxToRenderPerBatch={1}
      // Pulled down, a page would be renewed as a whole.
      {...(header
        ? { bounces: false }
        : { renderScrollComponent: (rows) => <AnchoredScrollView {...rows} onRefresh={onRefresh} /> })}
      renderItem={({ item }) => <FeedRow entry={item} onMeasure={recordHeight} />}
      showsVerticalScrollIndicator={false}
      updateCellsBatchingPeriod={16}
      windowSize={5}
    />
  );
};
