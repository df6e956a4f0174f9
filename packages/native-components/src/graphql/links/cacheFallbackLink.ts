import { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { OperationTypeNode } from "graphql";
import { catchError, map, of } from "rxjs";
import { isNotFound } from "../isNotFound";
import { networkOnly } from "../networkOnly";

declare module "@apollo/client" {
  interface DefaultContext {
    /** For a query that needs the server's own response: when it fails, it gets no cached data. */
    skipCacheFallback?: boolean;
  }
}

const RETRY_DELAY_MS = 5000;

/** Whether a response has only errors. "Not found" doesn't count, as the cached record is outdated then. */
const isRejection = (response: ApolloLink.Result): boolean =>
  Boolean(response.errors) &&
  Object.values(response.data ?? {}).every((field) => field == null) &&
  !isNotFound(new CombinedGraphQLErrors(response));

/**
 * Adds the cached data to the error when a query fails or the server rejects it. Otherwise a failed refetch
 * would empty the screen.
 */
export const createCacheFallbackLink = () =>
  new ApolloLink((operation, forward) => {
    const { client, operationType, query, variables } = operation;
    const canUseCache =
      operationType === OperationTypeNode.QUERY && !operation.getContext().skipCacheFallback;
    const readCachedData = () => (canUseCache ? client.cache.readQuery<object>({ query, variables }) : null);
    return forward(operation).pipe(
      map((response) =>
        isRejection(response) ? { ...response, data: readCachedData() ?? response.data } : response,
      ),
      catchError((error: Error) => {
        const data = readCachedData();
        if (!data) throw error;
        // Perhaps only this response was lost, such as that of a refetch after a mutation. Without a retry,
        // the screen would keep showing the old data.
        setTimeout(() => void client.query({ ...networkOnly, query, variables }), RETRY_DELAY_MS);
        return of({ data, errors: [{ message: error.message }] });
      }),
    );
  });
