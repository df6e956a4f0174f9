import { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { OperationTypeNode } from "graphql";
import { catchError, map, of } from "rxjs";
import { hasRejectionStatus } from "../errors";
import { isNotFound } from "../isNotFound";
import { networkOnly } from "../networkOnly";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * Whether the query needs current data from the server. If it fails, it then returns only the error,
     * without cached data.
     */
    skipCacheFallback?: boolean;
  }
}

const RETRY_DELAY_MS = 5000;

/**
 * Whether a response contains errors but no data. False if the error is "not found": the record no longer
 * exists, so its cached data must not be used.
 */
const hasOnlyErrors = (response: ApolloLink.Result): boolean =>
  Boolean(response.errors) &&
  Object.values(response.data ?? {}).every((field) => field == null) &&
  !isNotFound(new CombinedGraphQLErrors(response));

/**
 * Adds the cached data to the error when a query fails. Otherwise, a failed refetch would empty the screen.
 */
export const createCacheFallbackLink = () =>
  new ApolloLink((operation, forward) => {
    const { client, operationType, query, variables } = operation;
    const canUseCache =
      operationType === OperationTypeNode.QUERY && !operation.getContext().skipCacheFallback;
    const readCachedData = () => (canUseCache ? client.cache.readQuery<object>({ query, variables }) : null);
    return forward(operation).pipe(
      map((response) =>
        hasOnlyErrors(response) ? { ...response, data: readCachedData() ?? response.data } : response,
      ),
      catchError((error: Error) => {
        const data = readCachedData();
        if (!data) throw error;
        // Retries the query once. Otherwise, the screen would keep showing old data if this was the refetch
        // after a mutation.
        setTimeout(() => void client.query({ ...networkOnly, query, variables }), RETRY_DELAY_MS);
        const extensions = { isResponseLost: !hasRejectionStatus(error) };
        return of({ data, errors: [{ extensions, message: error.message }] });
      }),
    );
  });
