import type { ReactElement } from "react";
import { FlatList } from "react-native";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";

type CarouselProps<Item extends object> = {
  data: readonly Item[];
  /** Rendered before the first card. Scrolls with the cards. */
  header?: ReactElement;
  /** The width of a card, including the gap to the next one. */
  itemWidth: number;
  renderItem: (row: { item: Item }) => ReactElement;
};

// The padding on the right is smaller, because each card already includes a gap there.
const contentContainerStyle = { paddingLeft: SCREEN_PADDING, paddingRight: 6 };

/** A row of cards that scrolls horizontally. Cards far outside the visible area aren't rendered. */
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
    // The first press on a card works even while the keyboard is open. By default, it would only close the
    // keyboard.
    keyboardShouldPersistTaps="handled"
    ListHeaderComponent={header}
    maxToRenderPerBatch={1}
    removeClippedSubviews
    renderItem={renderItem}
    scrollsToTop={false}
    showsHorizontalScrollIndicator={false}
    windowSize={3}
  />
);
