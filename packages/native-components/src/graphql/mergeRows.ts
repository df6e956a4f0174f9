/** A list's rows as the cache holds them: references to records, or the row itself where it has no record of its own. */
export type Rows = readonly unknown[];

const isObject = (row: unknown): row is object => typeof row === "object" && row !== null;

const getIdentity = (row: unknown): unknown => {
  if (!isObject(row)) return row;
  if ("__ref" in row) return row.__ref;
  return "id" in row ? row.id : row;
};

/** A reference stays what it is. A row without a record keeps the fields that the newer answer didn't ask for. */
const mergeRow = (held: unknown, row: unknown): unknown =>
  isObject(held) && isObject(row) && !("__ref" in row) ? { ...held, ...row } : row;

const index = (rows: Rows): Map<unknown, unknown> => new Map(rows.map((row) => [getIdentity(row), row]));

/** Appends a page to the rows held, each row once. */
export const addArrays = (held: Rows, page: Rows): Rows => {
  const merged = index(held);
  for (const row of page) {
    const identity = getIdentity(row);
    merged.set(identity, mergeRow(merged.get(identity), row));
  }
  return [...merged.values()];
};

/** The server's rows, each with what is held of it besides. */
export const addCachedFields = (held: Rows, answer: Rows): Rows => {
  const heldRows = index(held);
  return answer.map((row) => mergeRow(heldRows.get(getIdentity(row)), row));
};

/**
 * Puts the server's newest first rows in the place of the held ones up to the last that the answer has. What follows there
 * came from later pages and stays, without those that have moved to the front. Rows that share nothing with the answer are
 * out of date as a whole.
 */
export const mergeFirstPage = (held: Rows, answer: Rows): Rows => {
  const positions = new Map(held.map((row, position) => [getIdentity(row), position]));
  const shared = answer.flatMap((row) => positions.get(getIdentity(row)) ?? []);
  const end = shared.at(-1);
  if (end === undefined) return answer;
  const renewed = new Set(shared);
  return [...answer, ...held.filter((_, position) => position > end && !renewed.has(position))];
};
