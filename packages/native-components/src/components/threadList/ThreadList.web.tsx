import type { ComponentProps } from "react";
import { FlatList, ScrollView, StyleSheet } from "react-native";
import { type ThreadListProps, threadProps } from "./ThreadList.utils";
import { useScrollToOwnEntry } from "./useScrollToOwnEntry";

const styles = StyleSheet.create({
  content: { flexDirection: "column-reverse", justifyContent: "flex-end" },
  // Browsers keep an element in place when rows are added above it. This must not be the button that loads
  // older rows, or the browser would scroll past these rows.
  footer: { overflowAnchor: "none" } as object,
});

/**
 * Puts the rows of an inverted list into reading order in the HTML, for screen readers and the Tab key.
 * `column-reverse` then restores the visible order that the list expects.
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
