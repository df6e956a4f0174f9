import type { ComponentType, ReactElement } from "react";

/** What a list hands to its renderers; a header gets nothing. */
type RowInfo = {
  readonly item?: unknown;
  readonly index?: unknown;
  readonly section?: unknown;
  readonly separators?: unknown;
};

type Options<Props, GivenProps> = GivenProps & {
  Component: ComponentType<Props>;
  shouldSpreadItem?: boolean;
};

/** The properties that are left for the list to supply. */
type MissingProps<Props, GivenProps> = Omit<Props, keyof GivenProps>;

type Row<Props, GivenProps> = GivenProps extends { shouldSpreadItem: true }
  ? RowInfo & { readonly item: Omit<MissingProps<Props, GivenProps>, "index" | "separators"> }
  : RowInfo & MissingProps<Props, GivenProps>;

/**
 * Makes the renderer of a list's rows or headers. It draws the component with what the list hands over or, with
 * `shouldSpreadItem`, with the item's own fields; the properties given here win over both.
 */
export const generateComponent =
  <Props extends object, GivenProps extends Partial<Props> & { shouldSpreadItem?: boolean }>({
    Component,
    shouldSpreadItem,
    ...givenProps
  }: Options<Props, GivenProps>) =>
  (row: Row<Props, GivenProps>): ReactElement => {
    const { item, index, separators }: RowInfo = row;
    const listProps = shouldSpreadItem ? { ...(item as object), index, separators } : row;
    // The type of `row` asks for exactly the properties that are missing in `givenProps`.
    return <Component {...({ ...listProps, ...givenProps } as unknown as Props)} />;
  };
