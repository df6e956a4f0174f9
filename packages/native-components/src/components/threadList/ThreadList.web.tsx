import type { ComponentProps } from "react";
import { FlatList, ScrollView, StyleSheet } from "react-native";
import { type ThreadListProps, threadProps } from "./ThreadList.utils";
import { useScrollToOwnEntry } from "./useScrollToOwnEntry";

const styles = StyleSheet.create({
  content: { flexDirection: "column-reverse", justifyContent: "flex-end" },
  // When rows are added, browsers keep the first visible element in its place. If that were the button that loads older rows, the
  // browser would scroll past the rows that the button has loaded.
  footer: { overflowAnchor: "none" } as object,
});

/**
 * An inverted list shows its first row at the bottom. But screen readers and the Tab key follow the order of the rows in the
 * HTML. This view therefore puts the rows into reading order there, and `column-reverse` restores the visible order that the list
 * expects.
 */
const ReversedScrollView = ({
  children,
  contentContainerStyle,
  ...props
}: ComponentProps<typeof ScrollView>) => (
  <ScrollView {...props} contentContainerStyle={[contentContainerStyle, styles.content]}>
    {Array.isArray(children) ? children.toReversed() : children}
  </ScrollView>
);

export const ThreadList = <Entry,>({ newestOwnId, ...props }: ThreadListProps<Entry>) => (
  <FlatList
    inverted
    ListFooterComponentStyle={styles.footer}
    ref={useScrollToOwnEntry<Entry>(newestOwnId)}
    renderScrollComponent={(scrollViewProps) => <ReversedScrollView {...scrollViewProps} />}
    {...threadProps}
    {...props}
  />
);
