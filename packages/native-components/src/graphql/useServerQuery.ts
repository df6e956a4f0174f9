import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { networkOnly } from "./networkOnly";

/**
 * Returns a function that runs a query once, without the cache. Use it in event handlers that need current
 * data. The function resolves to undefined if the response has an error.
 */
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
