import type { ComponentType, ReactElement } from "react";

/** The properties that a list passes when it renders a row. For a header, it passes none of them. */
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

/** The properties that the options of `generateComponent` don't contain. The list has to supply them. */
type MissingProps<Props, GivenProps> = Omit<Props, keyof GivenProps>;

type Row<Props, GivenProps> = GivenProps extends { shouldSpreadItem: true }
  ? RowInfo & { readonly item: Omit<MissingProps<Props, GivenProps>, "index" | "separators"> }
  : RowInfo & MissingProps<Props, GivenProps>;

/**
 * Creates the function that a list calls to render its rows or headers. `Component` gets the properties that
 * the list passes. With `shouldSpreadItem`, it gets the fields of the row's `item` instead. All other options
 * are also passed to `Component`, and override the properties from the list.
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
    // The cast is safe, because the type of `row` requires exactly the properties that are missing in
    // `givenProps`.
    return <Component {...({ ...listProps, ...givenProps } as unknown as Props)} />;
  };
