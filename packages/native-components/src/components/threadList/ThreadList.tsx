import { FlatList, type FlatListProps } from "react-native";

const KEPT_POSITION = { autoscrollToTopThreshold: 50, minIndexForVisible: 0 };

/** What people say to each other, the newest at the bottom. Whoever reads further up stays there when more is said. */
export const ThreadList = <Entry,>(props: FlatListProps<Entry>) => (
  <FlatList
    inverted
    keyboardShouldPersistTaps="handled"
    maintainVisibleContentPosition={KEPT_POSITION}
    showsVerticalScrollIndicator={false}
    // The platform's own 21 would draw over a hundred entries while a video plays.
    windowSize={5}
    {...props}
  />
);
