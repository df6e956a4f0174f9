import { type ApolloClient, ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { catchError, finalize, merge, type Observable, of, Subject, switchMap, tap } from "rxjs";

type Fields = { readonly [name: string]: unknown };
type Records = Map<string, Fields>;

const isObject = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/** All records in an answer, however deep, by type and id. */
const collectRecords = (value: unknown, records: Records = new Map()): Records => {
  if (!isObject(value)) return records;
  if (value.id != null) {
    const key = `${value.__typename}:${value.id}`;
    records.set(key, { ...records.get(key), ...value });
  }
  for (const field of Object.values(value)) collectRecords(field, records);
  return records;
};

/** A value to compare: of a record its id, as its fields are compared by themselves. */
const getComparableValue = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(getComparableValue).join();
  return isObject(value) ? (value.id ?? "") : value;
};

/** Whether an answer has another value for something that the news told. */
const contradicts = (answer: Records, news: Records): boolean =>
  [...news].some(([key, told]) =>
    Object.entries(answer.get(key) ?? {}).some(
      ([name, value]) => name in told && getComparableValue(value) !== getComparableValue(told[name]),
    ),
  );

/**
 * A query that is asked again tells its screen nothing but its answer, and what was just pressed would look undone until then.
 * So such queries are shown what the cache holds by now. Where it lacks something, they would ask the server for it.
 */
const updateLoadingQueriesFromCache = (client: ApolloClient): void => {
  for (const asked of client.getObservableQueries()) {
    const { data, loading } = asked.getCurrentResult();
    const { query, variables } = asked;
    // Read as for a screen (`optimistic`), which the cache remembers. Any other way takes ten times as long.
    if (data && loading && client.readQuery({ optimistic: true, query, variables })) {
      void asked.reobserve({ fetchPolicy: "cache-first" });
    }
  }
};

/** How often a query is asked again at most, until an answer counts. */
const MAX_REPEATS = 3;

/**
 * News and the answers to changes can overtake the answer to a query that left before them. That answer is older, and would
 * undo them in the cache: the query is asked again. Its next answer may be overtaken, too, but then only one's own changes
 * count: on a slow line a lively chat would never show.
 */
export const createStaleResponseLink = (): ApolloLink => {
  const events = new Subject<ApolloLink.Result>();
  const ownChanges = new Subject<ApolloLink.Result>();
  return new ApolloLink((operation, forward) => {
    const { client, operationType } = operation;
    if (operationType === OperationTypeNode.SUBSCRIPTION) {
      return forward(operation).pipe(tap((event) => events.next(event)));
    }
    if (operationType === OperationTypeNode.MUTATION) {
      return forward(operation).pipe(
        tap((change) => {
          ownChanges.next(change);
          // The cache has it a moment later.
          setTimeout(() => updateLoadingQueriesFromCache(client));
        }),
      );
    }
    const fetchUntilCurrent = (repeats: number): Observable<ApolloLink.Result> => {
      const told: Records = new Map();
      const news = repeats === 0 ? merge(events, ownChanges) : ownChanges;
      const listening = news.subscribe(({ data }) => collectRecords(data, told));
      return forward(operation).pipe(
        switchMap((answer) =>
          repeats < MAX_REPEATS && told.size > 0 && contradicts(collectRecords(answer.data), told)
            ? fetchUntilCurrent(repeats + 1).pipe(catchError(() => of(answer)))
            : of(answer),
        ),
        finalize(() => listening.unsubscribe()),
      );
    };
    return fetchUntilCurrent(0);
  });
};
