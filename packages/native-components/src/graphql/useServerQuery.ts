import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { networkOnly } from "./networkOnly";

/** Asks the server itself, once, for what a press depends on. Undefined when it gave no clean answer. */
export const useServerQuery = () => {
  const client = useApolloClient();
  return async <Data, Variables extends OperationVariables>(
    query: TypedDocumentNode<Data, Variables>,
    variables: NoInfer<Variables>,
  ): Promise<Data | undefined> => {
    const { data, error } = await client.query<Data>({ ...networkOnly, query, variables });
    return error ? undefined : (data as Data | undefined);
  };
};
