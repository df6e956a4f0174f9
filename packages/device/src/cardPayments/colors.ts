import { processColor } from "react-native";

/** A colour as the phone's card field takes it: #AARRGGBB. Android's ends the app over any other form, such as rgba(). */
export const toArgbHex = (color?: string): string | undefined => {
  const value = processColor(color);
  return typeof value === "number" ? `#${(value >>> 0).toString(16).padStart(8, "0")}` : undefined;
};
