import type { OperationVariables, TypedDocumentNode, WatchQueryFetchPolicy } from "@apollo/client";
import { skipToken, useQuery } from "@apollo/client/react";
import { useCachedData } from "../../hooks/useCachedData";
import { useQueuedValue } from "../lazySections";

type Options<Data, Feed, Input> = {
  getFeed: (data: Data) => Feed | null | undefined;
  input: Input;
  isSkipped?: boolean;
  nextFetchPolicy?: WatchQueryFetchPolicy;
};

export type RailData<Feed> = {
  /** Undefined until the first data has arrived. */
  feed: Feed | undefined;
  /** Whether the query failed before there was any data. */
  hasFailed: boolean;
  isLoading: boolean;
};

/**
 * Returns a key that changes with the filters of a rail. It ignores the time and the position, so that the
 * cards stay when only these change.
 */
const getFilterKey = <Input>(input: Input): string =>
  JSON.stringify({ ...input, lat: undefined, long: undefined, startTimeRange: undefined });

/** Loads the cards of a rail. They stay visible while the query runs again for another time or position. */
export const useRailQuery = <Data, Feed, Input>(
  query: TypedDocumentNode<Data, { input: Input } & OperationVariables>,
  { getFeed, input, isSkipped = false, nextFetchPolicy }: Options<Data, Feed, Input>,
): RailData<Feed> => {
  const { retained, hasFailed } = useCachedData(
    useQuery(query, isSkipped ? skipToken : { nextFetchPolicy, variables: { input } }),
    (data) => getFeed(data as Data),
    getFilterKey(input),
  );
  const feed = useQueuedValue(retained);
  if (isSkipped) return { feed: undefined, hasFailed: false, isLoading: false };
  return { feed, hasFailed, isLoading: !feed && !hasFailed };
};
