import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { skipToken, useQuery } from "@apollo/client/react";
import { equal } from "@wry/equality";
import { useState } from "react";
import { generateFetchMore } from "../graphql";
import { useCachedData } from "./useCachedData";

type Options<Data, Feed, Row, Variables> = {
  /** What stays the same while time passes and the person moves. */
  filters: string;
  getFeed: (data: Data) => Feed | null | undefined;
  getRows: (feed: Feed) => readonly Row[] | null;
  pageSize?: number;
  /** How often all that is shown is asked for again, in milliseconds. */
  pollInterval?: number;
  /** Null as long as something of them isn't known: nothing is asked for then. */
  variables: Variables | null;
};

export type PagedFeed<Row> = {
  /** The first answer never came. */
  hasFailed: boolean;
  isLoading: boolean;
  rows: readonly Row[];
  /** None when all rows are there. */
  showMore: (() => void) | null;
  /** How many the server has. */
  total: number | null;
};

/**
 * A list that is asked for page by page. Other filters begin with an empty list. While only time passes or the person moves,
 * the list stays on screen until it has been renewed.
 */
export const usePagedFeed = <
  Data,
  Feed extends { readonly total: number | null },
  Row,
  Variables extends OperationVariables & { input: object },
>(
  query: TypedDocumentNode<Data, Variables>,
  { filters, getFeed, getRows, pageSize = 50, pollInterval, variables }: Options<Data, Feed, Row, Variables>,
): PagedFeed<Row> => {
  const [request, setRequest] = useState({ filters, first: pageSize, variables });
  const result = useQuery<Data, Variables>(
    query,
    request.variables
      ? {
          pollInterval,
          variables: { ...request.variables, input: { ...request.variables.input, first: request.first } },
        }
      : skipToken,
  );
  const { data, fetchMore, loading } = result;
  const latestFeed = data && getFeed(data as Data);
  const { retained, hasFailed, isLoading } = useCachedData(
    result,
    (shownData) => getFeed(shownData as Data),
    request.filters,
  );
  const rows = (retained && getRows(retained)) ?? [];
  const total = retained?.total ?? null;
  const hasSameFilters = filters === request.filters;
  if (!hasSameFilters || !equal(variables, request.variables)) {
    // A renewal asks for all that is on screen: the list would otherwise shrink under whoever comes back to its end.
    setRequest({ filters, first: hasSameFilters ? Math.max(pageSize, rows.length) : pageSize, variables });
  }
  const hasMore = rows.length < (total ?? 0);
  // None where a renewal failed. The next page then begins at the top and brings all that is on screen as well.
  const loadedRows = (latestFeed && getRows(latestFeed)) ?? [];
  const showMore = generateFetchMore({
    array: loadedRows,
    fetchMore: ({ variables: { input } }) =>
      request.variables && fetchMore({ variables: { ...request.variables, input } }),
    hasMore,
    isLoading: loading,
    variables: { ...request.variables?.input, first: rows.length - loadedRows.length + pageSize },
  });
  return { hasFailed, isLoading, rows, showMore: hasMore ? showMore : null, total };
};
