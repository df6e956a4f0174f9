import type { ComponentProps } from "react";
import { RefreshControl, ScrollView } from "react-native";
import { MAINTAIN_VISIBLE_POSITION } from "../threadList";

type AnchoredScrollViewProps = ComponentProps<typeof ScrollView> & { onRefresh: () => void };

/**
 * Keeps the scroll position when new rows are added at the top of a list. Browsers do this by themselves. Use it in
 * `renderScrollComponent` instead of setting `maintainVisibleContentPosition` on the list: once such a list has reached its
 * maximum length, it loses track of its rows and renders a blank area where the user is reading.
 */
export const AnchoredScrollView = ({ onRefresh, ...props }: AnchoredScrollViewProps) => (
  <ScrollView
    {...props}
    maintainVisibleContentPosition={MAINTAIN_VISIBLE_POSITION}
    refreshControl={<RefreshControl onRefresh={onRefresh} refreshing={false} />}
  />
);
