import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { merge, Subject, tap, throttle, timer } from "rxjs";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * For a subscription each of whose events replaces the last: the least time between two of them, in milliseconds. The
     * first comes at once, and the last one surely.
     */
    throttleInterval?: number;
  }
}

/** Lets through only as many events as a screen can use. */
export const createThrottleLink = (): ApolloLink => {
  const ownChanges = new Subject<void>();
  return new ApolloLink((operation, forward) => {
    const answers = forward(operation);
    // An event that is held is older than the answer to a change, and would undo it for a moment. So it goes first.
    if (operation.operationType === OperationTypeNode.MUTATION) {
      return answers.pipe(tap(() => ownChanges.next()));
    }
    const { throttleInterval } = operation.getContext();
    if (throttleInterval === undefined) return answers;
    const endPause = () => merge(timer(throttleInterval), ownChanges);
    return answers.pipe(throttle(endPause, { leading: true, trailing: true }));
  });
};
