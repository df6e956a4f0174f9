import { ApolloLink } from "@apollo/client";
import { ReplaySubject, takeUntil, throwIfEmpty } from "rxjs";
import { SessionEndedError } from "../errors";

/**
 * Ends all requests when `endSession` is called, and rejects all later ones. Otherwise, the next user could
 * see a late response.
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
