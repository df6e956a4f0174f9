import type { InputMaybe } from "../schema.generated.ts";
import { rejectRequest } from "./rejections.ts";

/** The default is large, because several screens only request the first page, without a page size. */
const defaultPageSize = 500;

type PageInput = { first?: InputMaybe<number>; offset?: InputMaybe<number> };

const parsePageInput = ({ first, offset }: PageInput) => {
  const size = first ?? defaultPageSize;
  const start = offset ?? 0;
  return size >= 0 && start >= 0 ? { size, start } : rejectRequest('"first" and "offset" can\'t be negative');
};

/** Returns the requested page of a filtered and sorted list, and the length of the whole list. */
export const paginate = <Item>(items: readonly Item[], input: PageInput) => {
  const { size, start } = parsePageInput(input);
  return { items: items.slice(start, start + size), total: items.length };
};

/**
 * Returns the requested page of the matching items in a long list. `items` only reads the list up to the end
 * of the page. `total` reads the whole list.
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
