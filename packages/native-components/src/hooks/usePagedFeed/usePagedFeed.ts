import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { equal } from "@wry/equality";
import { useState } from "react";
import { generateFetchMore } from "../../graphql";
import { useKeptList } from "../useKeptList";
import { useLastAnswer } from "../useLastAnswer";

const PAGE_SIZE = 50;

type Options<Data, Feed, Row, Input> = {
  /** What stays the same while time passes and the person moves. */
  filters: string;
  getFeed: (data: Data) => Feed | null | undefined;
  getRows: (feed: Feed) => readonly Row[] | null;
  input: Input;
};

export type PagedFeed<Row> = {
  /** The first answer never came. */
  hasFailed: boolean;
  isLoading: boolean;
  rows: readonly Row[];
  /** None when all rows are there. */
  showMore: (() => void) | null;
};

/**
 * A list that is asked for from the present time or place, page by page. Other filters begin with an empty list. While only
 * time passes or the person moves, the list stays on screen until it has been renewed.
 */
export const usePagedFeed = <Data, Feed extends { readonly total: number | null }, Row, Input extends object>(
  query: TypedDocumentNode<Data, { input: Input } & OperationVariables>,
  { filters, getFeed, getRows, input }: Options<Data, Feed, Row, Input>,
): PagedFeed<Row> => {
  const [asked, setAsked] = useState({ filters, first: PAGE_SIZE, input });
  const result = useQuery(query, { variables: { input: { ...asked.input, first: asked.first } } });
  const { data, fetchMore, loading } = result;
  const latest = data && getFeed(data as Data);
  const { data: shownData } = useKeptList(result, asked.filters);
  const { answer, hasFailed, isLoading } = useLastAnswer(shownData && getFeed(shownData as Data), {
    filters: asked.filters,
    loading,
  });
  const rows = (answer && getRows(answer)) ?? [];
  const hasSameFilters = filters === asked.filters;
  if (!hasSameFilters || !equal(input, asked.input)) {
    // A renewal asks for all that is on screen: the list would otherwise shrink under whoever comes back to its end.
    setAsked({ filters, first: hasSameFilters ? Math.max(PAGE_SIZE, rows.length) : PAGE_SIZE, input });
  }
  const hasMore = rows.length < (answer?.total ?? 0);
  // None where a renewal failed. The next page then begins at the top and brings all that is on screen as well.
  const held = (latest && getRows(latest)) ?? [];
  const showMore = generateFetchMore({
    array: held,
    fetchMore,
    hasMore,
    isLoading: loading,
    variables: { ...asked.input, first: rows.length - held.length + PAGE_SIZE },
  });
  return { hasFailed, isLoading, rows, showMore: hasMore ? showMore : null };
};
