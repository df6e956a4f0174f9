import { useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { SCREEN_WIDTH } from "../utilities/platform";

/** The state of a horizontal list that shows one page at a time, with the handlers that update it. */
export const useHorizontalPages = () => {
  const [width, setWidth] = useState(SCREEN_WIDTH);
  const [pageIndex, setPageIndex] = useState(0);
  return {
    // A browser reports a width of 0 while another screen covers this one.
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      setWidth((current) => nativeEvent.layout.width || current),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setPageIndex(Math.round(nativeEvent.contentOffset.x / width)),
    pageIndex,
    width,
  };
};
