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

/** The variables with which each question last had an answer. Each person has a client of their own. */
const lastVariables = new WeakMap<ApolloClient, Map<string, OperationVariables>>();

const noteVariables = (client: ApolloClient, question: string, variables: OperationVariables) => {
  const questions = lastVariables.get(client) ?? new Map<string, OperationVariables>();
  lastVariables.set(client, questions.set(question, variables));
};

/**
 * For a query whose variables hold the time or the place, and so are new whenever its screen opens. Until the first answer the
 * screen shows what it last did, as the cache has it by now. `filters` are what makes it another question all the same.
 */
export const useKeptAnswer = <Result extends QueryResult>(result: Result, filters = ""): Result => {
  const { client, data, observable } = result;
  const question = `${observable.queryName} ${filters}`;
  const findKept = () => {
    const variables = data ? undefined : lastVariables.get(client)?.get(question);
    return { client, data: variables && client.readQuery({ query: observable.query, variables }), question };
  };
  const [kept, setKept] = useState(findKept);
  const isSameQuestion = kept.client === client && kept.question === question;
  // The answer is newer: what was kept must not come back with the next question.
  if (!isSameQuestion || (data && kept.data)) setKept(findKept());
  useEffect(() => {
    const isAnswer = Object.values(data ?? {}).some((field) => field != null);
    if (isAnswer) noteVariables(client, question, observable.variables);
  }, [client, data, observable, question]);
  return data || !isSameQuestion || !kept.data ? result : { ...result, data: kept.data };
};
