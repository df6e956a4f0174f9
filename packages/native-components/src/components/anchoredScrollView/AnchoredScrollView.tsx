import type { ComponentProps } from "react";
import { RefreshControl, ScrollView } from "react-native";
import { MAINTAIN_VISIBLE_POSITION } from "../threadList";

type AnchoredScrollViewProps = ComponentProps<typeof ScrollView> & { onRefresh: () => void };

/**
 * A scroll view that keeps its position when rows are added at the top. Pass it to the list's
 * `renderScrollComponent`. Don't set `maintainVisibleContentPosition` on the list itself: a list that has
 * reached its maximum length would render blank areas.
 */
export const AnchoredScrollView = ({ onRefresh, ...props }: AnchoredScrollViewProps) => (
  <ScrollView
    {...props}
    maintainVisibleContentPosition={MAINTAIN_VISIBLE_POSITION}
    refreshControl={<RefreshControl onRefresh={onRefresh} refreshing={false} />}
  />
);
