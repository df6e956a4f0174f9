import type { ReactElement } from "react";
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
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
  /** The message of an empty feed. */
  emptyTitle?: string;
  /**
   * Renders the rest of the page above the entries, so that both scroll together. Don't wrap both in a scroll
   * view instead, because the feed would then render all its entries at once.
   */
  header?: (hasEntries: boolean) => ReactElement;
};

type FeedProps = FeedBaseProps & {
  entries: readonly FeedEntry[];
  hasFailed: boolean;
  isLoading: boolean;
  /** Called by the "Add Friends" button of an empty feed. */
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

/**
 * Keep this a separate component, so that React can skip unchanged rows. The list calls `renderItem` for
 * every row whenever it scrolls.
 */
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
      // A header fills the screen at first, so a single entry below it is enough.
      initialNumToRender={header ? 1 : 2}
      // The key remounts the list when the first entries arrive. In a browser, a list that mounted empty
      // wouldn't render more rows until the user stops scrolling.
      key={String(!header && entries.length > 0)}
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
      // With a header, there is no pull-to-refresh: users would expect it to refresh the whole page. And the
      // header isn't clipped, because Android would create the venue's map again each time it reappears.
      {...(header
        ? { bounces: false, removeClippedSubviews: false }
        : { renderScrollComponent: (rows) => <AnchoredScrollView {...rows} onRefresh={onRefresh} /> })}
      renderItem={({ item }) => <FeedRow entry={item} onMeasure={recordHeight} />}
      showsVerticalScrollIndicator={false}
      updateCellsBatchingPeriod={16}
      windowSize={5}
    />
  );
};
