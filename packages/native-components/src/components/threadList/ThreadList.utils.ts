import type { FlatListProps } from "react-native";

export type ThreadListProps<Entry> = FlatListProps<Entry> & {
  /**
   * The id of the newest entry if the user has written it. The list then scrolls to this entry, even if the
   * user has scrolled up.
   */
  newestOwnId?: number;
};

/** Keeps the user's scroll position when entries are added at the beginning of a list. */
export const MAINTAIN_VISIBLE_POSITION = { autoscrollToTopThreshold: 50, minIndexForVisible: 0 };

export const threadProps = {
  keyboardShouldPersistTaps: "handled",
  maintainVisibleContentPosition: MAINTAIN_VISIBLE_POSITION,
  showsVerticalScrollIndicator: false,
  // The default of 21 would render more than a hundred entries while a video is playing.
  windowSize: 5,
} as const satisfies Partial<FlatListProps<never>>;
