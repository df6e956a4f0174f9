import { useRef } from "react";

type Row = { readonly id: number };

/** Takes the height of an entry, by its id, or of the page above them. */
export type RecordHeight = (rowKey: number | "page", height: number) => void;

/** About the height of an entry that hasn't been drawn yet. */
const DEFAULT_HEIGHT = 430;

/**
 * Tells a list where its rows are. Left to itself it draws all of them while only the page above them is in sight: none of
 * them is there, where it looks for the last one to draw. Here the page counts as a part of the first row.
 */
export const useRowLayouts = () => {
  const heights = useRef(new Map<number | "page", number>());
  const recordHeight: RecordHeight = (rowKey, height) => {
    heights.current.set(rowKey, height);
  };
  const getItemLayout = (rows: ArrayLike<Row> | null | undefined, index: number) => {
    const getEndOffset = (count: number): number =>
      Array.from(rows ?? [])
        .slice(0, count)
        .reduce(
          (sum, { id }) => sum + (heights.current.get(id) ?? DEFAULT_HEIGHT),
          heights.current.get("page") ?? 0,
        );
    const offset = index && getEndOffset(index);
    return { index, length: getEndOffset(index + 1) - offset, offset };
  };
  return { getItemLayout, recordHeight };
};
