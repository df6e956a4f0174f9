import type { ApolloClient } from "@apollo/client";
import { isNotFound } from "./isNotFound";

/** Refetches all active queries that have failed, including those that still show cached data. */
export const refetchFailedQueries = (client: ApolloClient): void => {
  for (const query of client.getObservableQueries()) {
    const { error } = query.getCurrentResult();
    if (error && !isNotFound(error)) void query.refetch();
  }
};
