import type { ComponentProps } from "react";
import { RefreshControl, ScrollView } from "react-native";
import { MAINTAIN_VISIBLE_POSITION } from "../threadList";

type AnchoredScrollViewProps = ComponentProps<typeof ScrollView> & { onRefresh: () => void };

/**
 * A scroll view that keeps its position when new rows are added at the top of a list. (Browsers do this by themselves.) Pass it
 * to the list's `renderScrollComponent`. Don't set `maintainVisibleContentPosition` on the list instead: once such a list has
 * reached its maximum length, it loses track of its rows and renders a blank area where the user is reading.
 */
export const AnchoredScrollView = ({ onRefresh, ...props }: AnchoredScrollViewProps) => (
  <ScrollView
    {...props}
    maintainVisibleContentPosition={MAINTAIN_VISIBLE_POSITION}
    refreshControl={<RefreshControl onRefresh={onRefresh} refreshing={false} />}
  />
);
