import type { CSSProperties } from "react";
import { type StyleProp, StyleSheet } from "react-native";

type Resolve = (
  style: StyleProp<object>,
  options: { writingDirection: "ltr" },
) => readonly [className: string, style?: CSSProperties];

/** For a browser's own element: what the library would give the element of a `View` with this style. */
export const getElementStyles = (style: StyleProp<object>) => {
  const [className, inlineStyle] = (StyleSheet as unknown as Resolve)(style, { writingDirection: "ltr" });
  return { className, style: inlineStyle };
};
