import type { ApolloClient, DocumentNode, OperationVariables } from "@apollo/client";
import { useEffect, useState } from "react";
import { type RetainedData, useRetainedData } from "./useRetainedData";

/** The part of a `useQuery` result that this hook needs. */
export type QueryResult<Data> = {
  client: ApolloClient;
  data?: Data;
  loading: boolean;
  observable: {
    readonly query: DocumentNode;
    readonly queryName?: string;
    readonly variables: OperationVariables;
  };
};

/**
 * The variables that each query had when it last returned data. Each user has their own client, and each
 * client its own map.
 */
const lastVariables = new WeakMap<ApolloClient, Map<string, OperationVariables>>();

const saveLastVariables = (client: ApolloClient, queryKey: string, variables: OperationVariables) => {
  const variablesByKey = lastVariables.get(client) ?? new Map<string, OperationVariables>();
  lastVariables.set(client, variablesByKey.set(queryKey, variables));
};

/**
 * Returns the data from the last time while the query is loading. The data comes from the cache, so it
 * includes later changes.
 */
const useLastCachedData = <Data>({ client, data, observable }: QueryResult<Data>, filters: string) => {
  const queryKey = `${observable.queryName} ${filters}`;
  const readCachedData = () => {
    const variables = data ? undefined : lastVariables.get(client)?.get(queryKey);
    const cached = variables && client.readQuery<Data>({ query: observable.query, variables });
    return { client, data: cached, queryKey };
  };
  const [cached, setCached] = useState(readCachedData);
  const isSameQuery = cached.client === client && cached.queryKey === queryKey;
  // Drops the older data once there is a response. Otherwise, it would reappear when the variables change
  // again.
  if (!isSameQuery || (data && cached.data)) setCached(readCachedData());
  useEffect(() => {
    const hasData = Object.values(data ?? {}).some((field) => field != null);
    if (hasData) saveLastVariables(client, queryKey, observable.variables);
  }, [client, data, observable, queryKey]);
  return isSameQuery ? cached.data : null;
};

/**
 * Like `useRetainedData`, but for queries that contain the current time or position. Whenever the screen
 * opens, such a query has new variables, so the cache has no data for it. Until the response arrives, this
 * hook returns the data from the last time.
 *
 * `filters` is a text that identifies the values of all other variables. When it changes, the old data isn't
 * shown.
 */
export const useCachedData = <Data, Selected>(
  result: QueryResult<Data>,
  selectData: (data: Data) => Selected | null | undefined,
  filters = "",
): RetainedData<Selected> => {
  const cachedData = useLastCachedData(result, filters);
  const data = result.data ?? cachedData;
  return useRetainedData(data && selectData(data), { filters, loading: result.loading });
};
