import type { FlatListProps } from "react-native";

export type ThreadListProps<Entry> = FlatListProps<Entry> & {
  /** That of the newest entry when it is the person's own. Whoever answers from further up sees that it was sent. */
  newestOwnId?: number;
};

/** Whoever reads further up or down stays there when a list grows at its beginning. */
export const MAINTAIN_VISIBLE_POSITION = { autoscrollToTopThreshold: 50, minIndexForVisible: 0 };

export const threadProps = {
  keyboardShouldPersistTaps: "handled",
  maintainVisibleContentPosition: MAINTAIN_VISIBLE_POSITION,
  showsVerticalScrollIndicator: false,
  // The platform's own 21 would draw over a hundred entries while a video plays.
  windowSize: 5,
} as const satisfies Partial<FlatListProps<never>>;
