import { useRef } from "react";

type Row = { readonly id: number };

/**
 * Stores the measured height of a part of the list. `rowKey` is the id of an entry, or "page" for the list's
 * header.
 */
export type RecordHeight = (rowKey: number | "page", height: number) => void;

/** Estimated height of an entry that hasn't been rendered yet. */
const DEFAULT_HEIGHT = 430;

/**
 * Returns `getItemLayout` for a list with a header, and a function that stores measured heights. The header
 * counts as part of the first row. If no row were visible below a high header, the list would render all
 * rows.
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
