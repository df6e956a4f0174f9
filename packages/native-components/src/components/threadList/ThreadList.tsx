import { useIsScreenReaderOn } from "@quorvale/hooks";
import { FlatList } from "react-native";
import { AccessibleThreadList } from "./AccessibleThreadList";
import { type ThreadListProps, threadProps } from "./ThreadList.utils";
import { useScrollToOwnEntry } from "./useScrollToOwnEntry";

/**
 * A list of messages or comments. `data` begins with the newest entry, which is shown at the bottom. New
 * entries don't move the list if the user has scrolled up. Screen readers on phones would read an inverted
 * list from its end, so their users get an `AccessibleThreadList`.
 */
export const ThreadList = <Entry,>({ newestOwnId, ...props }: ThreadListProps<Entry>) => {
  const list = useScrollToOwnEntry<Entry>(newestOwnId);
  return useIsScreenReaderOn() ? (
    <AccessibleThreadList {...props} />
  ) : (
    <FlatList inverted ref={list} {...threadProps} {...props} />
  );
};
