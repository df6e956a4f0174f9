import { useIsScreenReaderOn } from "@quorvale/hooks";
import { FlatList } from "react-native";
import { AccessibleThreadList } from "./AccessibleThreadList";
import { type ThreadListProps, threadProps } from "./ThreadList.utils";
import { useScrollToOwnEntry } from "./useScrollToOwnEntry";

/**
 * What people say to each other, the newest first in `data` and at the bottom of the screen. Whoever reads further up stays
 * there when more is said. A phone's screen reader would go through such a list from its end.
 */
export const ThreadList = <Entry,>({ newestOwnId, ...props }: ThreadListProps<Entry>) => {
  const list = useScrollToOwnEntry<Entry>(newestOwnId);
  return useIsScreenReaderOn() ? (
    <AccessibleThreadList {...props} />
  ) : (
    <FlatList inverted ref={list} {...threadProps} {...props} />
  );
};
