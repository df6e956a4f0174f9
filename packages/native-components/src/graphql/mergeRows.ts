/** A list's rows as the cache holds them: references to normalised records. */
export type Rows = readonly unknown[];

const getIdentity = (row: unknown): unknown =>
  typeof row === "object" && row !== null && "__ref" in row ? row.__ref : row;

/** Appends a page to the rows held, each row once. */
export const addArrays = (held: Rows, page: Rows): Rows => {
  const identities = new Set(held.map(getIdentity));
  const added = page.filter((row) => {
    const identity = getIdentity(row);
    if (identities.has(identity)) return false;
    identities.add(identity);
    return true;
  });
  return [...held, ...added];
};

/**
 * Puts the server's newest first rows in the place of the held ones up to the last that both have. What follows there
 * came from later pages and stays. Rows that share nothing with the answer are out of date as a whole.
 */
export const leadArray = (held: Rows, answer: Rows): Rows => {
  const identities = new Set(answer.map(getIdentity));
  const lastShared = held.findLastIndex((row) => identities.has(getIdentity(row)));
  return lastShared < 0 ? answer : [...answer, ...held.slice(lastShared + 1)];
};
