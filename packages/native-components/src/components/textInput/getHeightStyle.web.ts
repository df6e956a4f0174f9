import type { HeightRange } from "./TextInput.utils";

/** A browser reports the height of a text only when it grows, but it can fit the field to the text by itself. */
export const getHeightStyle = ({ leastHeight, mostHeight }: HeightRange) => ({
  fieldSizing: "content",
  maxHeight: mostHeight,
  minHeight: leastHeight,
});
