import type { ApolloClient } from "@apollo/client";
import { Kind } from "graphql";

const refetchFunctions = new WeakMap<ApolloClient, () => void>();

const createRefetchClassLists = (client: ApolloClient) => () => {
  for (const query of client.getObservableQueries()) {
    const hasCards = query.query.definitions.some(
      (definition) =>
        definition.kind === Kind.FRAGMENT_DEFINITION && definition.name.value === "ClassCardWithoutGym",
    );
    if (hasCards) void query.refetch();
  }
};

/**
 * Asks again for the lists that show cards. All cards of a client have the same function, so that the socket calls it once and
 * not for each of them.
 */
export const getRefetchClassLists = (client: ApolloClient): (() => void) => {
  const catchUp = refetchFunctions.get(client) ?? createRefetchClassLists(client);
  refetchFunctions.set(client, catchUp);
  return catchUp;
};
