import { useWindowDimensions } from "react-native";

/** A range of window widths in whole points, including both ends. */
export type Breakpoint<Name extends string> = {
  readonly name: Name;
  readonly low: number;
  readonly high: number;
};

/** Returns the name of the breakpoint that contains the current width of the window. */
export const useWidth = <Name extends string>({
  breakpoints,
}: {
  breakpoints: readonly Breakpoint<Name>[];
}): { breakpoint: Name | undefined } => {
  // Round the width down, because it can be 599.4. One range ends at 599, and the next one starts at 600.
  const width = Math.floor(useWindowDimensions().width);
  return { breakpoint: breakpoints.find(({ low, high }) => low <= width && width <= high)?.name };
};
