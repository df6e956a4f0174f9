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
  /** Absent until the first answer. */
  feed: Feed | undefined;
  /** The first answer never came. */
  hasFailed: boolean;
  isLoading: boolean;
};

/** What makes another rail. The time and the place don't. */
const getFilterKey = <Input>(input: Input): string =>
  JSON.stringify({ ...input, lat: undefined, long: undefined, startTimeRange: undefined });

/** What a rail shows of its query. It keeps its cards while it asks again from a later time or another place. */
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
