import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { catchError, finalize, of, Subject, switchMap, tap } from "rxjs";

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
const identify = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(identify).join();
  return isObject(value) ? (value.id ?? "") : value;
};

/** Whether an answer has another value for something that the news told. */
const contradicts = (answer: Records, news: Records): boolean =>
  [...news].some(([key, told]) =>
    Object.entries(answer.get(key) ?? {}).some(
      ([name, value]) => name in told && identify(value) !== identify(told[name]),
    ),
  );

/**
 * News and the answers to changes can overtake the answer to a query that left before them. That answer is older, and would
 * undo them in the cache: the query is asked again.
 */
export const createNewsLink = (): ApolloLink => {
  const allNews = new Subject<ApolloLink.Result>();
  return new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.QUERY) {
      return forward(operation).pipe(tap((news) => allNews.next(news)));
    }
    const told: Records = new Map();
    const listening = allNews.subscribe(({ data }) => collectRecords(data, told));
    return forward(operation).pipe(
      switchMap((answer) =>
        told.size > 0 && contradicts(collectRecords(answer.data), told)
          ? forward(operation).pipe(catchError(() => of(answer)))
          : of(answer),
      ),
      finalize(() => listening.unsubscribe()),
    );
  });
};
