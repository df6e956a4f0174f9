/*
 * Holds the diameters of the contact image and the text styles of its initials. `DIAMETERS` and
 * `initialsStyles` need the same keys, because the component looks up both with one size name.
 */
import { StyleSheet } from "react-native";

/** Diameters in points. Other components use them to calculate their own layout. */
export const TINY = 14;
export const EXTRA_SMALL = 23;
export const SMALL = 28;
export const MEDIUM = 40;
export const LARGE = 60;
export const BIG = 100;
export const HUGE = 120;
export const GIGANTIC = 140;

export const DIAMETERS = {
  tiny: TINY,
  extraSmall: EXTRA_SMALL,
  small: SMALL,
  medium: MEDIUM,
  large: LARGE,
  big: BIG,
  huge: HUGE,
  gigantic: GIGANTIC,
} as const;

/**
 * Up to `large`, the line height equals the diameter, which centers the initials vertically. The
 * bigger sizes add a few points, such as 146 for a diameter of 140.
 */
export const initialsStyles = StyleSheet.create({
  tiny: { fontSize: 6, lineHeight: 14 },
  extraSmall: { fontSize: 10, lineHeight: 23 },
  small: { fontSize: 12, lineHeight: 28 },
  medium: { fontSize: 16, lineHeight: 40 },
  large: { fontSize: 24, lineHeight: 60 },
  big: { fontSize: 40, lineHeight: 103 },
  huge: { fontSize: 48, lineHeight: 126 },
  gigantic: { fontSize: 54, lineHeight: 146 },
});
