import { useEffect, useRef } from "react";
import type { FlatList } from "react-native";

/** Leads a list to its newest entry when that is the person's own. The list takes the reference. */
export const useScrollToOwnEntry = <Entry>(newestOwnId: number | undefined) => {
  const list = useRef<FlatList<Entry>>(null);
  useEffect(() => {
    if (newestOwnId !== undefined) list.current?.scrollToOffset({ animated: false, offset: 0 });
  }, [newestOwnId]);
  return list;
};
