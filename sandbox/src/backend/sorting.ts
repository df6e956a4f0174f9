/** A value to sort by. Text is sorted alphabetically. Null always comes last, even in descending order. */
export type SortValue = number | string | boolean | null;

const compare = (one: SortValue, other: SortValue): number =>
  typeof one === "string" && typeof other === "string"
    ? one.localeCompare(other)
    : Number(one) - Number(other);

/**
 * Returns a copy, sorted by the first key. Items with the same value for this key are sorted by the next key,
 * and so on.
 */
export const sortBy = <Item>(
  items: readonly Item[],
  keys: { value: (item: Item) => SortValue; isDescending?: boolean }[],
): Item[] => {
  const rows = items.map((item) => ({ item, values: keys.map(({ value }) => value(item)) }));
  rows.sort((one, other) => {
    for (let index = 0; index < keys.length; index++) {
      const value = one.values[index] ?? null;
      const otherValue = other.values[index] ?? null;
      if (value === null || otherValue === null) {
        if (value !== otherValue) return value === null ? 1 : -1;
        continue;
      }
      const order = compare(value, otherValue);
      if (order !== 0) return keys[index]?.isDescending ? -order : order;
    }
    return 0;
  });
  return rows.map(({ item }) => item);
};

/**
 * Returns a copy in the order in which the records were created. Seeds need it where the order by time
 * depends on the current hour.
 */
export const sortById = <Item extends { id: number }>(items: readonly Item[]): Item[] =>
  items.toSorted((one, other) => one.id - other.id);
