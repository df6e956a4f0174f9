/** Gives a list's rows their keys, by their field `key`. */
export const generateKeyExtractor =
  ({ key = "id" }: { key?: string } = {}) =>
  (row: object): string =>
    String((row as Record<string, unknown>)[key] ?? null);
