import { processColor } from "react-native";

/**
 * Converts a color to #AARRGGBB for the phone's card field. Other formats, such as rgba(), would crash the
 * Android app.
 */
export const toArgbHex = (color?: string): string | undefined => {
  const value = processColor(color);
  return typeof value === "number" ? `#${(value >>> 0).toString(16).padStart(8, "0")}` : undefined;
};
