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

const recordVariables = (client: ApolloClient, question: string, variables: OperationVariables) => {
  const questions = lastVariables.get(client) ?? new Map<string, OperationVariables>();
  lastVariables.set(client, questions.set(question, variables));
};

/** The question's last data, as the cache has them by now. They stand in until it is answered again. */
const useLastCachedData = <Data>({ client, data, observable }: QueryResult<Data>, filters: string) => {
  const question = `${observable.queryName} ${filters}`;
  const readLastData = () => {
    const variables = data ? undefined : lastVariables.get(client)?.get(question);
    const kept = variables && client.readQuery<Data>({ query: observable.query, variables });
    return { client, data: kept, question };
  };
  const [kept, setKept] = useState(readLastData);
  const isSameQuestion = kept.client === client && kept.question === question;
  // The answer is newer: what was kept must not come back with the next question.
  if (!isSameQuestion || (data && kept.data)) setKept(readLastData());
  useEffect(() => {
    const isAnswer = Object.values(data ?? {}).some((field) => field != null);
    if (isAnswer) recordVariables(client, question, observable.variables);
  }, [client, data, observable, question]);
  return isSameQuestion ? kept.data : null;
};

/**
 * `useRetainedData` for a query whose variables hold the time or the place, and so are new whenever its screen opens: until the
 * first answer the screen shows what it last did. `filters` are what makes it another question all the same.
 */
export const useCachedData = <Data, Answer>(
  result: QueryResult<Data>,
  getAnswer: (data: Data) => Answer | null | undefined,
  filters = "",
): RetainedData<Answer> => {
  const keptData = useLastCachedData(result, filters);
  const data = result.data ?? keptData;
  return useRetainedData(data && getAnswer(data), { filters, loading: result.loading });
};
