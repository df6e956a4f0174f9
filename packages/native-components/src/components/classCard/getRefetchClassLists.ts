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
 * Returns a function that refetches all lists of class cards. It runs after the cards' subscriptions may have
 * missed events. All cards get the same function, so that it runs only once.
 */
export const getRefetchClassLists = (client: ApolloClient): (() => void) => {
  const refetchClassLists = refetchFunctions.get(client) ?? createRefetchClassLists(client);
  refetchFunctions.set(client, refetchClassLists);
  return refetchClassLists;
};
