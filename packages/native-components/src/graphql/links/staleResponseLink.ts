import { type ApolloClient, ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { catchError, finalize, merge, type Observable, of, Subject, switchMap, tap } from "rxjs";

type Fields = { readonly [name: string]: unknown };
type Records = Map<string, Fields>;

const isObject = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/**
 * Finds all records in a response, however deeply nested. The keys of the returned map consist of the type
 * and the id.
 */
const collectRecords = (value: unknown, records: Records = new Map()): Records => {
  if (!isObject(value)) return records;
  if (value.id != null) {
    const key = `${value.__typename}:${value.id}`;
    records.set(key, { ...records.get(key), ...value });
  }
  for (const field of Object.values(value)) collectRecords(field, records);
  return records;
};

/**
 * Converts the value of a field so that it can be compared with `===`. A nested record is converted to its
 * id, because its own fields are compared separately.
 */
const getComparableValue = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(getComparableValue).join();
  return isObject(value) ? (value.id ?? "") : value;
};

/**
 * Whether a response contradicts newer records: it contains one of them, but with another value in some
 * field.
 */
const isOutdated = (response: Records, newerRecords: Records): boolean =>
  [...newerRecords].some(([key, newer]) =>
    Object.entries(response.get(key) ?? {}).some(
      ([name, value]) => name in newer && getComparableValue(value) !== getComparableValue(newer[name]),
    ),
  );

/**
 * Shows the result of a mutation on screens that are being refetched. Apollo would only update them when
 * their response arrives, and until then the user's change would look undone. Queries with incomplete data in
 * the cache are skipped, because updating them would send another request.
 */
const updateLoadingQueriesFromCache = (client: ApolloClient): void => {
  for (const observable of client.getObservableQueries()) {
    const { data, loading } = observable.getCurrentResult();
    const { query, variables } = observable;
    // With `optimistic`, the cache returns a result that it has already computed for the screen. Without this
    // option, the read would take ten times as long.
    if (data && loading && client.readQuery({ optimistic: true, query, variables })) {
      void observable.reobserve({ fetchPolicy: "cache-first" });
    }
  }
};

const MAX_REPEATS = 3;

/**
 * Repeats a query if its response is older than an event or a mutation that arrived in the meantime.
 * Otherwise, the old response would undo that change in the cache.
 *
 * The repeated query may also get an outdated response. It is then repeated again, but only because of
 * mutations, not because of events. On a slow connection, the query of a busy chat would otherwise never
 * finish.
 */
export const createStaleResponseLink = () => {
  const events = new Subject<ApolloLink.Result>();
  const mutationResponses = new Subject<ApolloLink.Result>();
  return new ApolloLink((operation, forward) => {
    const { client, operationType } = operation;
    if (operationType === OperationTypeNode.SUBSCRIPTION) {
      return forward(operation).pipe(tap((event) => events.next(event)));
    }
    if (operationType === OperationTypeNode.MUTATION) {
      return forward(operation).pipe(
        tap((response) => {
          mutationResponses.next(response);
          // The timeout is necessary because Apollo only writes the response to the cache after this function
          // has returned.
          setTimeout(() => updateLoadingQueriesFromCache(client));
        }),
      );
    }
    const fetchUntilCurrent = (repeats: number): Observable<ApolloLink.Result> => {
      const newerRecords: Records = new Map();
      const changes = repeats === 0 ? merge(events, mutationResponses) : mutationResponses;
      const subscription = changes.subscribe(({ data }) => collectRecords(data, newerRecords));
      return forward(operation).pipe(
        switchMap((response) =>
          repeats < MAX_REPEATS &&
          newerRecords.size > 0 &&
          isOutdated(collectRecords(response.data), newerRecords)
            ? fetchUntilCurrent(repeats + 1).pipe(catchError(() => of(response)))
            : of(response),
        ),
        finalize(() => subscription.unsubscribe()),
      );
    };
    return fetchUntilCurrent(0);
  });
};
