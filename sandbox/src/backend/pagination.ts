import type { InputMaybe } from "../schema.generated.ts";
import { rejectRequest } from "./rejections.ts";

/** Several screens ask only once, so a list without a page size gives a lot. */
const defaultPageSize = 500;

type PageInput = { first?: InputMaybe<number>; offset?: InputMaybe<number> };

const parsePageInput = ({ first, offset }: PageInput) => {
  const size = first ?? defaultPageSize;
  const start = offset ?? 0;
  return size >= 0 && start >= 0 ? { size, start } : rejectRequest('"first" and "offset" can\'t be negative');
};

/** The wanted page of a list that is already filtered and sorted, and how many entries there are in all. */
export const paginate = <Item>(items: readonly Item[], input: PageInput) => {
  const { size, start } = parsePageInput(input);
  return { items: items.slice(start, start + size), total: items.length };
};

/**
 * The same for a long list of which only some entries are wanted: it looks no further than the page goes, and counts all
 * of them only when somebody reads `total`.
 */
export const filterAndPaginate = <Item>(
  list: Iterable<Item>,
  isMatch: (item: Item) => boolean,
  input: PageInput,
) => {
  const { size, start } = parsePageInput(input);
  const filterItems = () => Iterator.from(list).filter(isMatch);
  return {
    get items(): Item[] {
      return filterItems().drop(start).take(size).toArray();
    },
    get total(): number {
      return filterItems().reduce((total) => total + 1, 0);
    },
  };
};
