import { ApolloLink } from "@apollo/client";
import { canonicalStringify, print } from "@apollo/client/utilities";
import { OperationTypeNode } from "graphql";
import { filter, finalize, map, type Observable, race, Subject, shareReplay, take, tap } from "rxjs";

type NumberedResponse = { key: string; number: number; response: ApolloLink.Result };

/**
 * Sends only one request if several equal queries run at the same time. The widgets of a screen often need
 * the same data.
 *
 * After a mutation or an event, the responses to earlier requests may be outdated. So the next query sends a
 * new request. If its response arrives first, the earlier queries get it as well. A call to
 * `clearPendingRequests` has the same effect as a mutation.
 */
export const createDeduplicationLink = () => {
  const responses = new Subject<NumberedResponse>();
  const pendingRequests = new Map<string, Observable<ApolloLink.Result>>();
  let lastNumber = 0;

  const clearPendingRequests = () => pendingRequests.clear();

  /**
   * Calls functions that refetch queries, and makes these queries send new requests. All other queries can
   * still share the earlier requests.
   */
  const refetchWithNewRequests = (refetchFunctions: Iterable<() => unknown>) => {
    const earlierRequests = [...pendingRequests];
    clearPendingRequests();
    for (const refetch of refetchFunctions) refetch();
    for (const [key, request] of earlierRequests) {
      if (!pendingRequests.has(key)) pendingRequests.set(key, request);
    }
  };

  const link = new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.QUERY) {
      return forward(operation).pipe(tap({ error: clearPendingRequests, next: clearPendingRequests }));
    }
    const key = print(operation.query) + canonicalStringify(operation.variables);
    const pendingRequest = pendingRequests.get(key);
    if (pendingRequest) return pendingRequest;
    const number = ++lastNumber;
    const newerResponse = responses.pipe(
      filter((other) => other.key === key && other.number > number && !other.response.errors),
      map(({ response }) => response),
    );
    const request = race(newerResponse, forward(operation)).pipe(
      take(1),
      tap((response) => responses.next({ key, number, response })),
      finalize(() => {
        if (pendingRequests.get(key) === request) pendingRequests.delete(key);
      }),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
    pendingRequests.set(key, request);
    return request;
  });
  return Object.assign(link, { clearPendingRequests, refetchWithNewRequests });
};
