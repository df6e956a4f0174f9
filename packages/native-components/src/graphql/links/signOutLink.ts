import { ApolloLink } from "@apollo/client";
import { ReplaySubject, takeUntil, throwIfEmpty } from "rxjs";
import { SessionEndedError } from "../errors";

/**
 * Ends all requests when `endSession` is called, and rejects all later ones immediately. Otherwise, a late
 * response could reach the screens and the cache of the next user.
 */
export const createSignOutLink = () => {
  const sessionEnd = new ReplaySubject<void>(1);
  const link = new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      takeUntil(sessionEnd),
      throwIfEmpty(() => new SessionEndedError()),
    ),
  );
  return Object.assign(link, { endSession: () => sessionEnd.next() });
};
