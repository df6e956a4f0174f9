import { useWindowDimensions } from "react-native";

/** A range of window widths in whole points, including both ends. */
export type Breakpoint<Name extends string> = {
  readonly name: Name;
  readonly low: number;
  readonly high: number;
};

/** Returns the name of the range that contains the window's current width. */
export const useWidth = <Name extends string>({
  breakpoints,
}: {
  breakpoints: readonly Breakpoint<Name>[];
}): { breakpoint: Name | undefined } => {
  // Round down, because a window can be 599.4 points wide, while the ranges end at 599 and begin at 600.
  const width = Math.floor(useWindowDimensions().width);
  return { breakpoint: breakpoints.find(({ low, high }) => low <= width && width <= high)?.name };
};
