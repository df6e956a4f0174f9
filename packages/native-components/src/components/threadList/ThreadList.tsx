import { useIsScreenReaderOn } from "@quorvale/hooks";
import { FlatList } from "react-native";
import { AccessibleThreadList } from "./AccessibleThreadList";
import { type ThreadListProps, threadProps } from "./ThreadList.utils";
import { useScrollToOwnEntry } from "./useScrollToOwnEntry";

/**
 * A list of messages or comments. `data` begins with the newest entry, which is shown at the bottom. Users who have scrolled up
 * keep their position when a new entry arrives. On phones, screen readers would read such an inverted list from its end, so their
 * users get an `AccessibleThreadList`.
 */
export const ThreadList = <Entry,>({ newestOwnId, ...props }: ThreadListProps<Entry>) => {
  const list = useScrollToOwnEntry<Entry>(newestOwnId);
  return useIsScreenReaderOn() ? (
    <AccessibleThreadList {...props} />
  ) : (
    <FlatList inverted ref={list} {...threadProps} {...props} />
  );
};
