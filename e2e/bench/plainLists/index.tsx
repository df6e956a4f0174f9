/**
 * Simple lists with which the app's own lists are compared. They show how smoothly a list of this size can
 * scroll. The URL selects a list, as in `/?list=search`.
 */
import { AppRegistry, FlatList, type FlatListProps, Text, View } from "react-native";

type PlainListProps = Partial<FlatListProps<number>> & {
  count: number;
  /** The height of a row or, in a horizontal list, its width. */
  length: number;
};

const PlainList = ({ count, horizontal, length, ...settings }: PlainListProps) => (
  <FlatList
    data={Array.from({ length: count }, (_, index) => index)}
    getItemLayout={(_, index) => ({ index, length, offset: index * length })}
    horizontal={horizontal}
    keyExtractor={String}
    renderItem={({ item }) => (
      <View style={horizontal ? { width: length } : { height: length }}>
        <Text>{item}</Text>
      </View>
    )}
    {...settings}
  />
);

const RAIL_HEIGHT = 280;

/** A horizontal list. All rows show this same element, so React doesn't re-render it with the outer list. */
const rail = (
  <View style={{ height: RAIL_HEIGHT }}>
    <Text>Rail</Text>
    <PlainList
      count={25}
      horizontal
      initialNumToRender={3}
      length={176}
      maxToRenderPerBatch={1}
      removeClippedSubviews
      windowSize={3}
    />
  </View>
);

const batchSettings = { updateCellsBatchingPeriod: 16, windowSize: 5 };

const lists = {
  explore: (
    <PlainList
      count={16}
      initialNumToRender={1}
      length={RAIL_HEIGHT}
      maxToRenderPerBatch={1}
      renderItem={() => rail}
      windowSize={3}
    />
  ),
  feed: (
    <PlainList {...batchSettings} count={50} initialNumToRender={2} length={430} maxToRenderPerBatch={1} />
  ),
  search: <PlainList {...batchSettings} count={1000} length={124} maxToRenderPerBatch={2} />,
  thread: <PlainList {...batchSettings} count={1000} inverted length={90} maxToRenderPerBatch={2} />,
};

export type PlainListName = keyof typeof lists;

const name = new URLSearchParams(window.location.search).get("list") as PlainListName;

AppRegistry.registerComponent("PlainLists", () => () => lists[name]);
// @ts-expect-error The type expects the number of a phone's root view. In a browser, the root is an element.
AppRegistry.runApplication("PlainLists", { rootTag: document.getElementById("root") });
