/** A list's rows as the cache holds them: references to records, or the row itself where it has no record of its own. */
export type Rows = readonly unknown[];

const isObject = (row: unknown): row is object => typeof row === "object" && row !== null;

const getIdentity = (row: unknown): unknown => {
  if (!isObject(row)) return row;
  if ("__ref" in row) return row.__ref;
  return "id" in row ? row.id : row;
};

/** A reference stays what it is. A row without a record keeps the fields that the newer answer didn't ask for. */
const mergeRow = (existing: unknown, row: unknown): unknown =>
  isObject(existing) && isObject(row) && !("__ref" in row) ? { ...existing, ...row } : row;

const indexRows = (rows: Rows): Map<unknown, unknown> => new Map(rows.map((row) => [getIdentity(row), row]));

/** Appends a page to the rows held, each row once. */
export const addArrays = (existing: Rows, page: Rows): Rows => {
  const merged = indexRows(existing);
  for (const row of page) {
    const identity = getIdentity(row);
    merged.set(identity, mergeRow(merged.get(identity), row));
  }
  return [...merged.values()];
};

/** The server's rows, each with what is held of it besides. */
export const addCachedFields = (existing: Rows, incoming: Rows): Rows => {
  const existingRows = indexRows(existing);
  return incoming.map((row) => mergeRow(existingRows.get(getIdentity(row)), row));
};

/**
 * Puts the server's newest first rows in the place of the held ones up to the last that the answer has. What follows there
 * came from later pages and stays, without those that have moved to the front. Rows that share nothing with the answer are
 * out of date as a whole.
 */
export const mergeFirstPage = (existing: Rows, incoming: Rows): Rows => {
  const positions = new Map(existing.map((row, position) => [getIdentity(row), position]));
  const sharedPositions = incoming.flatMap((row) => positions.get(getIdentity(row)) ?? []);
  const lastSharedPosition = sharedPositions.at(-1);
  if (lastSharedPosition === undefined) return incoming;
  const replacedPositions = new Set(sharedPositions);
  return [
    ...incoming,
    ...existing.filter((_, position) => position > lastSharedPosition && !replacedPositions.has(position)),
  ];
};
