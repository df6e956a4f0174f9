import type { ComponentProps } from "react";
import { FlatList, ScrollView, StyleSheet } from "react-native";
import { type ThreadListProps, threadProps } from "./ThreadList.utils";
import { useScrollToOwnEntry } from "./useScrollToOwnEntry";

const styles = StyleSheet.create({
  content: { flexDirection: "column-reverse", justifyContent: "flex-end" },
  // A browser keeps the first thing in sight where it is. Were that the button for older rows, it would scroll past them.
  footer: { overflowAnchor: "none" } as object,
});

/**
 * The list is drawn upside down, so that its first row is the last one on the screen. Screen readers and the Tab key follow
 * the order in the page: there the rows stand as they are read, and only look the other way round to the list.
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
