import type { ApolloClient, DocumentNode, OperationVariables } from "@apollo/client";
import { useEffect, useState } from "react";
import { type RetainedData, useRetainedData } from "./useRetainedData";

/** What is needed of that of `useQuery`. */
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

/** The variables with which each question last had an answer. Each person has a client of their own. */
const lastVariables = new WeakMap<ApolloClient, Map<string, OperationVariables>>();

const recordVariables = (client: ApolloClient, queryKey: string, variables: OperationVariables) => {
  const variablesByKey = lastVariables.get(client) ?? new Map<string, OperationVariables>();
  lastVariables.set(client, variablesByKey.set(queryKey, variables));
};

/** The question's last data, as the cache has them by now. They stand in until it is answered again. */
const useLastCachedData = <Data>({ client, data, observable }: QueryResult<Data>, filters: string) => {
  const queryKey = `${observable.queryName} ${filters}`;
  const readCachedData = () => {
    const variables = data ? undefined : lastVariables.get(client)?.get(queryKey);
    const cached = variables && client.readQuery<Data>({ query: observable.query, variables });
    return { client, data: cached, queryKey };
  };
  const [cached, setCached] = useState(readCachedData);
  const isSameQuery = cached.client === client && cached.queryKey === queryKey;
  // The answer is newer: what was kept must not come back with the next question.
  if (!isSameQuery || (data && cached.data)) setCached(readCachedData());
  useEffect(() => {
    const hasData = Object.values(data ?? {}).some((field) => field != null);
    if (hasData) recordVariables(client, queryKey, observable.variables);
  }, [client, data, observable, queryKey]);
  return isSameQuery ? cached.data : null;
};

/**
 * `useRetainedData` for a query whose variables hold the time or the place, and so are new whenever its screen opens: until the
 * first answer the screen shows what it last did. `filters` are what makes it another question all the same.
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
