import { useEffect, useRef } from "react";
import type { FlatList } from "react-native";

/** Scrolls a list to its newest entry if the user has written it. Returns the ref for the list. */
export const useScrollToOwnEntry = <Entry>(newestOwnId: number | undefined) => {
  const list = useRef<FlatList<Entry>>(null);
  useEffect(() => {
    if (newestOwnId !== undefined) list.current?.scrollToOffset({ animated: false, offset: 0 });
  }, [newestOwnId]);
  return list;
};
