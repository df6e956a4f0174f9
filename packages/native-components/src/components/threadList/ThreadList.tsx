import { useScreenReader } from "@quorvale/hooks";
import { FlatList } from "react-native";
import { ReadingList } from "./ReadingList";
import { type ThreadListProps, threadProps } from "./ThreadList.utils";
import { useOwnEntry } from "./useOwnEntry";

/**
 * What people say to each other, the newest first in `data` and at the bottom of the screen. Whoever reads further up stays
 * there when more is said. A phone's screen reader would go through such a list from its end.
 */
export const ThreadList = <Entry,>({ newestOwnId, ...props }: ThreadListProps<Entry>) => {
  const list = useOwnEntry<Entry>(newestOwnId);
  return useScreenReader() ? (
    <ReadingList {...props} />
  ) : (
    <FlatList inverted ref={list} {...threadProps} {...props} />
  );
};
