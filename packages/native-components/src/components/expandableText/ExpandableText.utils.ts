/** Number of lines that are visible while a long text is collapsed. */
export const COLLAPSED_LINES = 3;

type TextLayoutEvent = { readonly nativeEvent: { readonly lines: readonly unknown[] } };

/**
 * Makes a layout handler that stores the number of lines. Only the first layout counts, because the text may
 * be collapsed afterwards.
 */
export const getDetermineTotalNumberOfLines =
  ({
    setTotalNumberOfLines,
    totalNumberOfLines,
  }: {
    setTotalNumberOfLines: (lines: number) => void;
    totalNumberOfLines: number | null;
  }) =>
  ({ nativeEvent }: TextLayoutEvent): void => {
    if (totalNumberOfLines === null) setTotalNumberOfLines(nativeEvent.lines.length);
  };
