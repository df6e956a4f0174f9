import { rejectAsNotFound } from "./rejections.ts";

type Id = number | string;
type Key = number | string | boolean;

/** A range of values, usually times. Both ends are included. */
export type Span = { from?: number; to?: number };
type IterateOptions = Span & { isDescending?: boolean };

/** The values of a new row. A numeric `id` can be omitted: the table then assigns the next number. */
type NewRow<Row extends { id: Id }> = Omit<Row, "id"> &
  (number extends Row["id"] ? { id?: number } : { id: Row["id"] });

/**
 * An in-memory table. Its rows are sorted by a numeric field, usually a time.
 *
 * `findBy` needs a field from the option `by` of `defineTable`. If the field contains a list, such as
 * `userIds`, any item of the list matches. `iterateRanked` needs a field from the option `rankedBy`.
 *
 * The table returns the records themselves, not copies. Only change them with `update`, which also updates
 * the indexes.
 */
export type Table<Row extends { id: Id }, Index extends keyof Row, Ranking extends keyof Row = never> = {
  readonly types: readonly string[];
  readonly size: number;
  get(id: Row["id"] | null | undefined): Readonly<Row> | undefined;
  /** Returns the row. If there is none, the request fails with a message such as "Class not found". */
  getOrThrow(id: Row["id"]): Readonly<Row>;
  all(span?: Span): Readonly<Row>[];
  findBy(index: Index, key: Key | null | undefined, span?: Span): Readonly<Row>[];
  /** Like `all`, but doesn't copy the list. This is faster if only a few rows of a long list are needed. */
  iterate(options: IterateOptions): Iterable<Readonly<Row>>;
  /** Like `iterate`, but in the order of a field in `rankedBy`. */
  iterateRanked(field: Ranking, options: IterateOptions): Iterable<Readonly<Row>>;
  /** Adds a row. The table keeps the given object itself, not a copy. */
  insert(row: NewRow<Row>): Readonly<Row>;
  update(id: Row["id"], changes: Partial<Omit<Row, "id">>): Readonly<Row>;
  delete(id: Row["id"]): void;
};

/** Returns the position of the first item whose value is at least `wanted`. */
const findPosition = <Item>(items: Item[], getOrder: (item: Item) => number, wanted: number): number => {
  let low = 0;
  let high = items.length;
  while (low < high) {
    const middle = (low + high) >>> 1;
    if (getOrder(items[middle] as Item) < wanted) low = middle + 1;
    else high = middle;
  }
  return low;
};

/**
 * Creates a list that stays sorted. If a new item doesn't belong at the end, the list is sorted again before
 * it is next used.
 */
const createSortedList = <Item>(getOrder: (item: Item) => number) => {
  const items: Item[] = [];
  let isSorted = true;
  const sort = () => {
    if (!isSorted) items.sort((one, other) => getOrder(one) - getOrder(other));
    isSorted = true;
  };
  const findRange = ({ from = -Infinity, to = Infinity }: Span = {}) => {
    sort();
    const start = from === -Infinity ? 0 : findPosition(items, getOrder, from);
    const end = to === Infinity ? items.length : findPosition(items, getOrder, to + 1);
    return { start, end };
  };
  return {
    add(item: Item) {
      const last = items.at(-1);
      if (last !== undefined && getOrder(last) > getOrder(item)) isSorted = false;
      items.push(item);
    },
    remove(item: Item) {
      sort();
      const position = items.indexOf(item, findPosition(items, getOrder, getOrder(item)));
      if (position >= 0) items.splice(position, 1);
    },
    read(span?: Span) {
      const { start, end } = findRange(span);
      return items.slice(start, end);
    },
    iterate: ({ isDescending = false, ...span }: IterateOptions) => ({
      *[Symbol.iterator]() {
        const { start, end } = findRange(span);
        for (let count = 0; count < end - start; count++) {
          yield items[isDescending ? end - 1 - count : start + count] as Item;
        }
      },
    }),
  };
};

/**
 * Creates a table, as in `defineTable<Row>()(...)`. The first call only sets the type of the rows, so that
 * TypeScript can infer the other types.
 */
export const defineTable =
  <Row extends { id: Id }>() =>
  <Index extends keyof Row = never, Ranking extends keyof Row = never>(
    /** The GraphQL types that the rows represent. */
    type: string | [string, ...string[]],
    { order, by = [], rankedBy = [] }: { order?: keyof Row; by?: Index[]; rankedBy?: Ranking[] } = {},
  ): Table<Row, Index, Ranking> => {
    const types = [type].flat();
    const name = types[0] as string;
    const rows = new Map<Id, Row>();
    const generateGetNumber = (field: keyof Row) => (row: Row) => Number(row[field] ?? 0);
    const getOrder = generateGetNumber(order ?? "id");
    const list = createSortedList(getOrder);
    const indexes = new Map(by.map((field) => [field, new Map<Key, typeof list>()]));
    const rankings = new Map(rankedBy.map((field) => [field, createSortedList(generateGetNumber(field))]));
    let lastId = 0;

    const getOrCreateList = (lists: Map<Key, typeof list>, key: Key) => {
      const existingList = lists.get(key);
      if (existingList) return existingList;
      const created = createSortedList(getOrder);
      lists.set(key, created);
      return created;
    };
    /** Calls `visit` with every list that the row belongs to. */
    const visitLists = (row: Row, visit: (sortedList: typeof list) => void) => {
      visit(list);
      for (const ranking of rankings.values()) visit(ranking);
      for (const [field, lists] of indexes) {
        const keys = row[field] as Key | null | Key[];
        if (Array.isArray(keys)) for (const key of keys) visit(getOrCreateList(lists, key));
        else if (keys !== null) visit(getOrCreateList(lists, keys));
      }
    };
    const addToLists = (row: Row) => visitLists(row, (sortedList) => sortedList.add(row));
    const removeFromLists = (row: Row) => visitLists(row, (sortedList) => sortedList.remove(row));
    const getOrThrow = (id: Id) => rows.get(id) ?? rejectAsNotFound(name);

    return {
      types,
      get size() {
        return rows.size;
      },
      get: (id) => (id === null || id === undefined ? undefined : rows.get(id)),
      getOrThrow,
      all: (span) => list.read(span),
      findBy(index, key, span) {
        const lists = indexes.get(index);
        if (!lists)
          throw new TypeError(
            `The table "${name}" has no index "${String(index)}". Add it to the table's "by" option.`,
          );
        return (key === null || key === undefined ? undefined : lists.get(key)?.read(span)) ?? [];
      },
      iterate: (options) => list.iterate(options),
      iterateRanked: (field, options) => rankings.get(field)?.iterate(options) ?? [],
      insert(values) {
        const id = values.id ?? lastId + 1;
        if (rows.has(id)) throw new TypeError(`There is already a ${name} with the id ${id}`);
        if (typeof id === "number") lastId = Math.max(lastId, id);
        const row = Object.assign(values, { id }) as unknown as Row;
        rows.set(id, row);
        addToLists(row);
        return row;
      },
      update(id, changes) {
        const row = getOrThrow(id);
        const isListed = [order, ...by, ...rankedBy].some((field) => field !== undefined && field in changes);
        if (isListed) removeFromLists(row);
        Object.assign(row, changes);
        if (isListed) addToLists(row);
        return row;
      },
      delete(id) {
        const row = rows.get(id);
        if (!row) return;
        removeFromLists(row);
        rows.delete(id);
      },
    };
  };
