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

/** The variables with which each query last returned data. They are stored by client, as each user has their own. */
const lastVariables = new WeakMap<ApolloClient, Map<string, OperationVariables>>();

const recordVariables = (client: ApolloClient, queryKey: string, variables: OperationVariables) => {
  const variablesByKey = lastVariables.get(client) ?? new Map<string, OperationVariables>();
  lastVariables.set(client, variablesByKey.set(queryKey, variables));
};

/**
 * Returns the last data of the query while its new response is loading. The data is read from the cache, so it contains all
 * changes since then.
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
  // The response is newer than the cached data, which must not reappear when the variables change again.
  if (!isSameQuery || (data && cached.data)) setCached(readCachedData());
  useEffect(() => {
    const hasData = Object.values(data ?? {}).some((field) => field != null);
    if (hasData) recordVariables(client, queryKey, observable.variables);
  }, [client, data, observable, queryKey]);
  return isSameQuery ? cached.data : null;
};

/**
 * `useRetainedData` for a query with the time or the position in its variables. These are new whenever the screen opens, so there
 * is no cached data for them. Until the response arrives, this hook returns the data that the query had last. Pass a key for all
 * other variables as `filters`: when they change, the old data isn't shown.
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
