/** Creates a random number generator. The same seed always gives the same numbers. */
export const createRandom = (seed: string) => {
  let state = 0;
  for (const letter of seed) state = (Math.imul(state, 31) + letter.charCodeAt(0)) | 0;

  /** Returns a number from 0 up to, but not including, 1. */
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
  /** Returns an integer from `from` to `to`, both included. */
  const integer = (from: number, to: number) => from + Math.floor(next() * (to - from + 1));
  const pick = <Item>(items: readonly Item[]): Item => {
    if (items.length === 0) throw new RangeError("An empty list has no item to pick");
    return items[integer(0, items.length - 1)] as Item;
  };
  /** Returns `count` random items without repetition. If there are fewer items, returns all of them. */
  const sample = <Item>(items: readonly Item[], count: number): Item[] => {
    const rest = [...items];
    const total = Math.min(count, items.length);
    return Array.from({ length: total }, () => rest.splice(integer(0, rest.length - 1), 1)[0] as Item);
  };
  return { next, integer, pick, sample, chance: (share: number) => next() < share };
};

export type Random = ReturnType<typeof createRandom>;
