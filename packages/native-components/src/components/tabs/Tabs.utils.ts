import { Animated, type LayoutChangeEvent, type LayoutRectangle } from "react-native";
import type { PictureSource } from "../picture";

export type Tab<Key> = {
  /** Identifies the tab. `Tabs` compares it with the selected `index` and passes it to `onChange`. */
  readonly index: Key;
  readonly title: string;
  readonly prependIcon?: PictureSource | null;
};

/** The layout of each label, by its position. Undefined until the label is measured. */
export type Dimensions = readonly (LayoutRectangle | undefined)[];

const PICTURE_WIDTH = 22;
const UNDERLINE_OVERHANG = 16;

/** Returns the width of the underline. */
export const getWidth = ({
  dimensions,
  position,
  tabs,
}: {
  dimensions: Dimensions;
  position: number;
  tabs: readonly Tab<unknown>[];
}): number => {
  const label = dimensions[position];
  const tab = tabs[position];
  if (!label || !tab) return 0;
  return label.width + (tab.prependIcon ? PICTURE_WIDTH : 0) + UNDERLINE_OVERHANG;
};

/** Returns an effect that moves the underline to the middle of the selected tab. */
export const generateAnimation =
  ({
    left,
    position,
    rowWidth,
    tabs,
    width,
  }: {
    left: Animated.Value;
    position: number;
    rowWidth: number;
    tabs: readonly Tab<unknown>[];
    width: number;
  }) =>
  (): void => {
    if (!tabs.length) return;
    const tabWidth = rowWidth / tabs.length;
    const toValue = tabWidth * position + tabWidth / 2 - width / 2;
    // `isInteraction: false` lets lists in browsers render more rows during this animation.
    Animated.spring(left, { isInteraction: false, toValue, useNativeDriver: false }).start();
  };

/** Returns a layout handler that stores the first layout of a label. */
export const generateHandleLayout =
  ({
    position,
    setDimensions,
  }: {
    position: number;
    setDimensions: (update: (current: Dimensions) => Dimensions) => void;
  }) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent): void =>
    setDimensions((current) => {
      if (current[position]) return current;
      const next = [...current];
      next[position] = layout;
      return next;
    });
