import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { skipToken, useQuery } from "@apollo/client/react";
import { equal } from "@wry/equality";
import { useState } from "react";
import { generateFetchMore } from "../graphql";
import { useCachedData } from "./useCachedData";

type Options<Data, Feed, Row, Variables> = {
  /** A text that identifies the current filters. The time and the position aren't part of it. */
  filters: string;
  getFeed: (data: Data) => Feed | null | undefined;
  getRows: (feed: Feed) => readonly Row[] | null;
  pageSize?: number;
  /** How often all rows on screen are refetched, in milliseconds. */
  pollInterval?: number;
  /** Null while a variable is still unknown. The query doesn't run in that case. */
  variables: Variables | null;
};

export type PagedFeed<Row> = {
  /** Whether the query failed before there was any data. */
  hasFailed: boolean;
  isLoading: boolean;
  rows: readonly Row[];
  /** Loads the next page. Null if all rows are loaded. */
  showMore: (() => void) | null;
  /** The number of rows on the server, including those that haven't been loaded. */
  total: number | null;
};

/**
 * Loads a list page by page. When the filters change, the list is emptied at once. When only the time or the
 * position changes, the old rows stay on screen until the new ones arrive.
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
    // Requests as many rows as are on screen. Otherwise, the list would become shorter while the user is
    // reading its end.
    setRequest({ filters, first: hasSameFilters ? Math.max(pageSize, rows.length) : pageSize, variables });
  }
  const hasMore = rows.length < (total ?? 0);
  // `loadedRows` is empty if the last refetch has failed, although older rows are still on screen. "Show
  // More" then requests these rows again, together with the next page.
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
