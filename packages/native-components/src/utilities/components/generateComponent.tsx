import type { ComponentType, ReactElement } from "react";

/** What a list hands to its renderers; a header gets nothing. */
type RowInfo = {
  readonly item?: unknown;
  readonly index?: unknown;
  readonly section?: unknown;
  readonly separators?: unknown;
};

type Options<Props, Given> = Given & { Component: ComponentType<Props>; shouldSpreadItem?: boolean };

/** The properties that are left for the list to supply. */
type Missing<Props, Given> = Omit<Props, keyof Given>;

type Row<Props, Given> = Given extends { shouldSpreadItem: true }
  ? RowInfo & { readonly item: Omit<Missing<Props, Given>, "index" | "separators"> }
  : RowInfo & Missing<Props, Given>;

/**
 * Makes the renderer of a list's rows or headers. It draws the component with what the list hands over or, with
 * `shouldSpreadItem`, with the item's own fields; the properties given here win over both.
 */
export const generateComponent =
  <Props extends object, Given extends Partial<Props> & { shouldSpreadItem?: boolean }>({
    Component,
    shouldSpreadItem,
    ...given
  }: Options<Props, Given>) =>
  (row: Row<Props, Given>): ReactElement => {
    const { item, index, separators }: RowInfo = row;
    const fromList = shouldSpreadItem ? { ...(item as object), index, separators } : row;
    // The type of `row` asks for exactly the properties that are missing in `given`.
    return <Component {...({ ...fromList, ...given } as unknown as Props)} />;
  };
