import type { ReactElement } from "react";
import { FlatList } from "react-native";
import { generateKeyExtractor } from "../../graphql/generateKeyExtractor";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";

type CarouselProps<Item extends object> = {
  data: readonly Item[];
  /** What stands before the first card and scrolls with it. */
  header?: ReactElement;
  /** The width of a card with the gap to the next one. */
  itemWidth: number;
  renderItem: (row: { item: Item }) => ReactElement;
};

// Every card brings its own gap to the right.
const contentContainerStyle = { paddingLeft: SCREEN_PADDING, paddingRight: 6 };
const keyExtractor = generateKeyExtractor();

/** The cards of a rail, side by side. Those that are far out of view aren't drawn. */
export const Carousel = <Item extends object>({
  data,
  header,
  itemWidth,
  renderItem,
}: CarouselProps<Item>) => (
  <FlatList
    contentContainerStyle={contentContainerStyle}
    data={data}
    getItemLayout={(_, index) => ({ index, length: itemWidth, offset: index * itemWidth })}
    horizontal
    initialNumToRender={Math.ceil(SCREEN_WIDTH / itemWidth)}
    // Beside an open keyboard the first press would only close it.
    keyboardShouldPersistTaps="handled"
    keyExtractor={keyExtractor}
    ListHeaderComponent={header}
    maxToRenderPerBatch={1}
    removeClippedSubviews
    renderItem={renderItem}
    scrollsToTop={false}
    showsHorizontalScrollIndicator={false}
    windowSize={3}
  />
);
