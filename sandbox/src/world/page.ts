import type { InputMaybe } from "../schema.generated.ts";

/** Several screens ask only once, so a list without a page size gives a lot. */
const generousPage = 500;

type PageInput = { first?: InputMaybe<number>; offset?: InputMaybe<number> };

/** The wanted page of a list that is already filtered and sorted, and how many entries there are in all. */
export const page = <Item>(items: readonly Item[], { first, offset }: PageInput) => {
  const start = Math.max(offset ?? 0, 0);
  return { items: items.slice(start, start + Math.max(first ?? generousPage, 0)), total: items.length };
};

/**
 * The same for a long list of which only some entries are wanted: it looks no further than the page goes, and counts all
 * of them only when somebody reads `total`.
 */
export const findPage = <Item>(
  list: Iterable<Item>,
  isWanted: (item: Item) => boolean,
  { first, offset }: PageInput,
) => {
  const find = () => Iterator.from(list).filter(isWanted);
  return {
    get items(): Item[] {
      return find()
        .drop(Math.max(offset ?? 0, 0))
        .take(Math.max(first ?? generousPage, 0))
        .toArray();
    },
    get total(): number {
      return find().reduce((total) => total + 1, 0);
    },
  };
};
