import type { ApolloClient, DocumentNode, OperationVariables } from "@apollo/client";
import { useEffect, useState } from "react";

/** What is needed of that of `useQuery`. */
type QueryResult = {
  client: ApolloClient;
  data?: unknown;
  observable: {
    readonly query: DocumentNode;
    readonly queryName?: string;
    readonly variables: OperationVariables;
  };
};

/** What each list was last asked for with an answer. Each person has a client of their own. */
const lastVariables = new WeakMap<ApolloClient, Map<string, OperationVariables>>();

const noteVariables = (client: ApolloClient, list: string, variables: OperationVariables) => {
  const lists = lastVariables.get(client) ?? new Map<string, OperationVariables>();
  lastVariables.set(client, lists.set(list, variables));
};

/**
 * For the query of a list, or of a page, that hangs on the time or the place, and so is another question whenever its screen is
 * opened. Until the first answer the list shows what it last did, as the cache has it by now. `filters` are what makes another
 * list.
 */
export const useKeptList = <Result extends QueryResult>(result: Result, filters = ""): Result => {
  const { client, data, observable } = result;
  const list = `${observable.queryName} ${filters}`;
  const findKept = () => {
    const variables = data ? undefined : lastVariables.get(client)?.get(list);
    return { client, data: variables && client.readQuery({ query: observable.query, variables }), list };
  };
  const [kept, setKept] = useState(findKept);
  const isSameList = kept.client === client && kept.list === list;
  // The answer is newer: what was kept must not come back with the next question.
  if (!isSameList || (data && kept.data)) setKept(findKept());
  useEffect(() => {
    const isAnswer = Object.values(data ?? {}).some((field) => field != null);
    if (isAnswer) noteVariables(client, list, observable.variables);
  }, [client, data, list, observable]);
  return data || !isSameList || !kept.data ? result : { ...result, data: kept.data };
};
