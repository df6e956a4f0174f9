import { useWindowDimensions } from "react-native";

/** A range of window widths in whole points, both ends included. */
export type Breakpoint<Name extends string> = {
  readonly name: Name;
  readonly low: number;
  readonly high: number;
};

/** The name of the range that holds the window's width; it follows the window. */
export const useWidth = <Name extends string>({
  breakpoints,
}: {
  breakpoints: readonly Breakpoint<Name>[];
}): { breakpoint: Name | undefined } => {
  // Windows can be 599.4 points wide, and the ranges end at 599 and begin at 600.
  const width = Math.floor(useWindowDimensions().width);
  return { breakpoint: breakpoints.find(({ low, high }) => low <= width && width <= high)?.name };
};
