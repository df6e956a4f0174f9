import type { ReactElement, ReactNode } from "react";
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { generateKeyExtractor } from "../../graphql/generateKeyExtractor";
import { Button } from "../button";
import type { FeedEntry } from "../feedItem";
import { FirstAnswer } from "../firstAnswer";
import { InfoScreen } from "../infoScreen";
import { Row } from "./Row";
import { useRowLayouts } from "./useRowLayouts";

export type FeedLook = {
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * The page that the feed ends, in place of a scroll view around both: within one, all entries would be drawn at once.
   */
  header?: ReactElement;
  /** Stands in place of the first entries while they load. */
  placeholder?: ReactNode;
};

type FeedProps = FeedLook & {
  entries: readonly FeedEntry[];
  hasFailed: boolean;
  isLoading: boolean;
  /** Without it an empty list says nothing. */
  onAddFriends?: () => void;
  onRefresh: () => void;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  failureBelowPage: { paddingVertical: 40 },
});

const keyExtractor = generateKeyExtractor();

export const Feed = ({
  contentContainerStyle,
  entries,
  hasFailed,
  header,
  isLoading,
  onAddFriends,
  onRefresh,
  placeholder,
}: FeedProps) => {
  const { getHeight, getItemLayout, measure } = useRowLayouts();
  return (
    <FlatList
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={entries}
      getItemLayout={getItemLayout}
      // Below a page none of them is in sight at first.
      initialNumToRender={header ? 1 : 2}
      keyExtractor={keyExtractor}
      ListEmptyComponent={
        <FirstAnswer
          hasFailed={hasFailed}
          isLoading={isLoading}
          isSmall={Boolean(header)}
          placeholder={placeholder ?? <View />}
          style={header && styles.failureBelowPage}
        >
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
        </FirstAnswer>
      }
      ListHeaderComponent={
        header && (
          <View onLayout={({ nativeEvent }) => measure("page", nativeEvent.layout.height)}>{header}</View>
        )
      }
      maxToRenderPerBatch={1}
      // Pulled down, a page would be renewed as a whole.
      {...(header ? { bounces: false } : { onRefresh, refreshing: false })}
      renderItem={({ item }) => <Row entry={item} getHeight={getHeight} onMeasure={measure} />}
      showsVerticalScrollIndicator={false}
      updateCellsBatchingPeriod={16}
      windowSize={5}
    />
  );
};
