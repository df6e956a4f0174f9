import { ApolloLink } from "@apollo/client";
import { canonicalStringify, print } from "@apollo/client/utilities";
import { OperationTypeNode } from "graphql";
import { filter, finalize, map, type Observable, race, Subject, shareReplay, take, tap } from "rxjs";

type NumberedResponse = { answer: ApolloLink.Result; number: number; question: string };

/**
 * All who ask the same thing at the same time share one request. Whoever asks after a change, an event or a call of `clearPending`
 * gets one of their own, as the answer under way may know nothing of what has happened; when that one is late, the newer
 * answer takes its place.
 */
export const createDeduplicationLink = () => {
  const answers = new Subject<NumberedResponse>();
  const underWay = new Map<string, Observable<ApolloLink.Result>>();
  const clearPending = () => underWay.clear();
  /** Calls functions that ask again for what may have changed since it was last asked for. */
  const runWithNewRequests = (asking: Iterable<() => unknown>) => {
    const others = [...underWay];
    clearPending();
    for (const ask of asking) ask();
    for (const [question, request] of others) {
      if (!underWay.has(question)) underWay.set(question, request);
    }
  };
  let lastNumber = 0;
  const link = new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.QUERY) {
      return forward(operation).pipe(tap({ error: clearPending, next: clearPending }));
    }
    const question = print(operation.query) + canonicalStringify(operation.variables);
    const known = underWay.get(question);
    if (known) return known;
    const number = ++lastNumber;
    const newerAnswer = answers.pipe(
      filter((other) => other.question === question && other.number > number && !other.answer.errors),
      map(({ answer }) => answer),
    );
    const request = race(newerAnswer, forward(operation)).pipe(
      take(1),
      tap((answer) => answers.next({ answer, number, question })),
      finalize(() => {
        if (underWay.get(question) === request) underWay.delete(question);
      }),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
    underWay.set(question, request);
    return request;
  });
  return { runWithNewRequests, clearPending, link };
};
