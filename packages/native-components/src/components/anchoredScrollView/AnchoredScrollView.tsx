import type { ComponentProps } from "react";
import { RefreshControl, ScrollView } from "react-native";
import { MAINTAIN_VISIBLE_POSITION } from "../threadList";

type AnchoredScrollViewProps = ComponentProps<typeof ScrollView> & { onRefresh: () => void };

/**
 * Scrolls a list that grows at its top: whoever reads further down stays there. A browser sees to that by itself. It is for
 * `renderScrollComponent`. Did the list know, it would lose count as soon as it has reached its greatest length, and draw
 * nothing where one reads.
 */
export const AnchoredScrollView = ({ onRefresh, ...props }: AnchoredScrollViewProps) => (
  <ScrollView
    {...props}
    maintainVisibleContentPosition={MAINTAIN_VISIBLE_POSITION}
    refreshControl={<RefreshControl onRefresh={onRefresh} refreshing={false} />}
  />
);
