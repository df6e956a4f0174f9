import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

const FONT_SIZE = 14;
/** The line height of the brand's font, relative to the font size. */
const LINE_RATIO = 1.364;

const toNumberOrZero = (size: unknown): number => (typeof size === "number" ? size : 0);

type Options = {
  /** The line height, in case the style doesn't set one. */
  lineHeight?: number | null;
  /** The maximum number of lines that the field grows to. */
  numberOfLines?: number | null;
  style?: StyleProp<TextStyle>;
};

/** Returns the style of a multiline field that starts with one line and grows with its text. */
export const getMultilineStyle = ({ lineHeight: givenLineHeight, numberOfLines, style }: Options) => {
  const {
    borderWidth,
    fontSize = FONT_SIZE,
    height,
    lineHeight = givenLineHeight ?? Math.round(fontSize * LINE_RATIO),
    padding,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
    paddingTop = paddingVertical,
  } = StyleSheet.flatten(style) ?? {};
  const inset = toNumberOrZero(paddingBottom) + toNumberOrZero(paddingTop) + 2 * toNumberOrZero(borderWidth);
  return {
    lineHeight,
    minHeight: lineHeight + inset,
    textAlignVertical: "top",
    ...(numberOfLines && height == null && { maxHeight: lineHeight * numberOfLines + inset }),
  } as const;
};
