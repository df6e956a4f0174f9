/** Returns a `keyExtractor` for a list, which uses the field `key` of each row. */
export const generateKeyExtractor =
  ({ key = "id" }: { key?: string } = {}) =>
  (row: object): string =>
    String((row as Record<string, unknown>)[key] ?? null);
