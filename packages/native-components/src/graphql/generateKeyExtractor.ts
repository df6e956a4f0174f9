/** Creates the `keyExtractor` of a list. `key` is the name of the field that identifies a row. */
export const generateKeyExtractor =
  ({ key = "id" }: { key?: string } = {}) =>
  (row: object): string =>
    String((row as Record<string, unknown>)[key] ?? null);
