import type { ApolloClient } from "@apollo/client";
import { Kind } from "graphql";

const catchUps = new WeakMap<ApolloClient, () => void>();

const createCatchUp = (client: ApolloClient) => () => {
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
export const getCatchUp = (client: ApolloClient): (() => void) => {
  const catchUp = catchUps.get(client) ?? createCatchUp(client);
  catchUps.set(client, catchUp);
  return catchUp;
};
