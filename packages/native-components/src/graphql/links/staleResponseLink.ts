import { type ApolloClient, ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { catchError, finalize, merge, type Observable, of, Subject, switchMap, tap } from "rxjs";

type Fields = { readonly [name: string]: unknown };
type Records = Map<string, Fields>;

const isObject = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/** Returns all records in a response, including nested ones. The keys of the map look like `Class:7`. */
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
 * Converts the value of a field, so that it can be compared with `===`. A nested record becomes its id,
 * because its own fields are compared separately.
 */
const getComparableValue = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(getComparableValue).join();
  return isObject(value) ? (value.id ?? "") : value;
};

/** Whether a record in the response differs from its newer version in `newerRecords`. */
const isOutdated = (response: Records, newerRecords: Records): boolean =>
  [...newerRecords].some(([key, newer]) =>
    Object.entries(response.get(key) ?? {}).some(
      ([name, value]) => name in newer && getComparableValue(value) !== getComparableValue(newer[name]),
    ),
  );

/**
 * Shows the result of a mutation on screens that are still refetching their data. Otherwise, the user's
 * change would seem to be undone until the new data arrives. Queries with incomplete cached data are skipped,
 * because updating them would send another request.
 */
const updateLoadingQueriesFromCache = (client: ApolloClient): void => {
  for (const observable of client.getObservableQueries()) {
    const { data, loading } = observable.getCurrentResult();
    const { query, variables } = observable;
    if (data && loading && client.readQuery({ query, variables })) {
      void observable.reobserve({ fetchPolicy: "cache-first" });
    }
  }
};

const MAX_REPEATS = 3;

/**
 * Repeats a query if a mutation or an event has changed its data in the meantime. Otherwise, the old response
 * would undo this change in the cache.
 *
 * Events can only cause one repetition, because a busy chat would otherwise take too long to load. Mutations
 * can cause up to `MAX_REPEATS`.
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
          // Waits until Apollo has written the response to the cache. That happens after this function has
          // returned.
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
