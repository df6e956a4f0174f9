import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

const FONT_SIZE = 14;
/** What a line of the brand's letters takes for each point of their size. */
const LINE_RATIO = 1.364;

const toPoints = (size: unknown): number => (typeof size === "number" ? size : 0);

type Options = {
  /** The height of a line, when the style doesn't say it. */
  lineHeight?: number | null;
  /** The most lines that the field grows to. */
  numberOfLines?: number | null;
  style?: StyleProp<TextStyle>;
};

/** Lets a field of several lines grow with its text, from one line on. */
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
  const inset = toPoints(paddingBottom) + toPoints(paddingTop) + 2 * toPoints(borderWidth);
  return {
    lineHeight,
    minHeight: lineHeight + inset,
    textAlignVertical: "top",
    ...(numberOfLines && height == null && { maxHeight: lineHeight * numberOfLines + inset }),
  } as const;
};
