/** How many lines of a long text are seen at first. */
export const COLLAPSED_LINES = 3;

type TextLayoutEvent = { readonly nativeEvent: { readonly lines: readonly unknown[] } };

/** Notes how many lines the whole text takes. Later layouts don't count: the text may be folded by then. */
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
