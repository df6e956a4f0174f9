import type { ApolloClient } from "@apollo/client";
import { isNotFound } from "./isNotFound";

/** Asks again for all that the open screens couldn't load, or show as it was when there was still a connection. */
export const refetchFailedQueries = (client: ApolloClient): void => {
  for (const query of client.getObservableQueries()) {
    const { error } = query.getCurrentResult();
    if (error && !isNotFound(error)) void query.refetch();
  }
};
