/** Creates the `keyExtractor` of a list. It identifies each row by the field that is named in `key`. */
export const generateKeyExtractor =
  ({ key = "id" }: { key?: string } = {}) =>
  (row: object): string =>
    String((row as Record<string, unknown>)[key] ?? null);
