import { useScreenReader } from "@quorvale/hooks";
import { FlatList, type FlatListProps } from "react-native";
import { ReadingList } from "./ReadingList";
import { threadProps } from "./ThreadList.utils";

/**
 * What people say to each other, the newest first in `data` and at the bottom of the screen. Whoever reads further up stays
 * there when more is said. A phone's screen reader would go through such a list from its end.
 */
export const ThreadList = <Entry,>(props: FlatListProps<Entry>) =>
  useScreenReader() ? <ReadingList {...props} /> : <FlatList inverted {...threadProps} {...props} />;
