import { type ApolloClient, ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { catchError, finalize, merge, type Observable, of, Subject, switchMap, tap } from "rxjs";

type Fields = { readonly [name: string]: unknown };
type Records = Map<string, Fields>;

const isObject = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/** Returns all records in a response, however deeply nested, by type and id. */
const collectRecords = (value: unknown, records: Records = new Map()): Records => {
  if (!isObject(value)) return records;
  if (value.id != null) {
    const key = `${value.__typename}:${value.id}`;
    records.set(key, { ...records.get(key), ...value });
  }
  for (const field of Object.values(value)) collectRecords(field, records);
  return records;
};

/** Returns a record's id, as its fields are compared separately, and any other value as it is. */
const getComparableValue = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(getComparableValue).join();
  return isObject(value) ? (value.id ?? "") : value;
};

/** Whether a response has another value for any field of the newer records. */
const isOutdated = (response: Records, newerRecords: Records): boolean =>
  [...newerRecords].some(([key, newer]) =>
    Object.entries(response.get(key) ?? {}).some(
      ([name, value]) => name in newer && getComparableValue(value) !== getComparableValue(newer[name]),
    ),
  );

/**
 * Shows the result of a mutation on screens that are refetching. Apollo updates these only with the response,
 * so that a change would look undone until then. Queries with incomplete data in the cache are left out, as
 * they would send another request.
 */
const updateLoadingQueriesFromCache = (client: ApolloClient): void => {
  for (const observable of client.getObservableQueries()) {
    const { data, loading } = observable.getCurrentResult();
    const { query, variables } = observable;
    // The cache remembers the result of an `optimistic` read, as screens use it. Any other read takes ten
    // times as long.
    if (data && loading && client.readQuery({ optimistic: true, query, variables })) {
      void observable.reobserve({ fetchPolicy: "cache-first" });
    }
  }
};

const MAX_REPEATS = 3;

/**
 * Repeats a query when its response is older than an event or a mutation that arrived in the meantime.
 * Otherwise the response would undo that change in the cache.
 *
 * The next response may be outdated as well. From then on only mutations count: on a slow connection, a busy
 * chat would otherwise never load.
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
          // The response reaches the cache only after this.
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
