import type { ComponentProps } from "react";
import { FlatList, type FlatListProps, ScrollView, StyleSheet } from "react-native";
import { threadProps } from "./ThreadList.utils";

const styles = StyleSheet.create({
  content: { flexDirection: "column-reverse", justifyContent: "flex-end" },
});

/**
 * The list is drawn upside down, so that its first row is the last one on the screen. Screen readers and the Tab key follow
 * the order in the page: there the rows stand as they are read, and only look the other way round to the list.
 */
const Rows = ({ children, contentContainerStyle, ...props }: ComponentProps<typeof ScrollView>) => (
  <ScrollView {...props} contentContainerStyle={[contentContainerStyle, styles.content]}>
    {Array.isArray(children) ? children.toReversed() : children}
  </ScrollView>
);

export const ThreadList = <Entry,>(props: FlatListProps<Entry>) => (
  <FlatList inverted renderScrollComponent={(rows) => <Rows {...rows} />} {...threadProps} {...props} />
);
