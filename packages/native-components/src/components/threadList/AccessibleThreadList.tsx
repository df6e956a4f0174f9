import { useRef } from "react";
import { FlatList, type FlatListProps, type NativeScrollEvent } from "react-native";
import { threadProps } from "./ThreadList.utils";

const END_THRESHOLD = 50;

const isScrolledToEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): boolean =>
  contentOffset.y + layoutMeasurement.height > contentSize.height - END_THRESHOLD;

/**
 * A thread in reading order, from the oldest entry to the newest. It starts at the end and stays there when
 * new entries arrive, unless the user has scrolled up.
 */
export const AccessibleThreadList = <Entry,>({
  data,
  ListFooterComponent,
  ListHeaderComponent,
  renderItem,
  ...props
}: FlatListProps<Entry>) => {
  const list = useRef<FlatList<Entry>>(null);
  const isAtEnd = useRef(true);
  const entries = Array.from(data ?? []).reverse();
  return (
    <FlatList
      {...threadProps}
      {...props}
      data={entries}
      ListFooterComponent={ListHeaderComponent}
      ListHeaderComponent={ListFooterComponent}
      onContentSizeChange={() => isAtEnd.current && list.current?.scrollToEnd({ animated: false })}
      onScroll={({ nativeEvent }) => {
        isAtEnd.current = isScrolledToEnd(nativeEvent);
      }}
      ref={list}
      // The caller expects indexes that count from the newest entry.
      renderItem={(row) => renderItem?.({ ...row, index: entries.length - 1 - row.index }) ?? null}
    />
  );
};
