/** The rows of a list in the cache. A row is a reference to a cached record, or contains its data itself. */
export type Rows = readonly unknown[];

const isObject = (row: unknown): row is object => typeof row === "object" && row !== null;

const getRowIdentity = (row: unknown): unknown => {
  if (!isObject(row)) return row;
  if ("__ref" in row) return row.__ref;
  return "id" in row ? row.id : row;
};

/**
 * Returns the newer version of a row. If the row contains its data itself, adds the cached fields that the
 * newer version lacks.
 */
const mergeRow = (existing: unknown, row: unknown): unknown =>
  isObject(existing) && isObject(row) && !("__ref" in row) ? { ...existing, ...row } : row;

const indexRows = (rows: Rows): Map<unknown, unknown> =>
  new Map(rows.map((row) => [getRowIdentity(row), row]));

/** Appends a page to the cached rows, without adding any row twice. */
export const addArrays = (existing: Rows, page: Rows): Rows => {
  const merged = indexRows(existing);
  for (const row of page) {
    const identity = getRowIdentity(row);
    merged.set(identity, mergeRow(merged.get(identity), row));
  }
  return [...merged.values()];
};

/** Returns the server's rows, and adds the cached fields that the response doesn't contain. */
export const addCachedFields = (existing: Rows, incoming: Rows): Rows => {
  const existingRows = indexRows(existing);
  return incoming.map((row) => mergeRow(existingRows.get(getRowIdentity(row)), row));
};

/**
 * Merges a refetched first page into the cached list. The new rows replace the beginning of that list. The
 * cached rows of later pages stay, unless they have moved to the first page. If none of the new rows was
 * cached, the whole cached list is outdated and removed.
 */
export const mergeFirstPage = (existing: Rows, incoming: Rows): Rows => {
  const positions = new Map(existing.map((row, position) => [getRowIdentity(row), position]));
  const sharedPositions = incoming.flatMap((row) => positions.get(getRowIdentity(row)) ?? []);
  const lastSharedPosition = sharedPositions.at(-1);
  if (lastSharedPosition === undefined) return incoming;
  const replacedPositions = new Set(sharedPositions);
  return [
    ...incoming,
    ...existing.filter((_, position) => position > lastSharedPosition && !replacedPositions.has(position)),
  ];
};
