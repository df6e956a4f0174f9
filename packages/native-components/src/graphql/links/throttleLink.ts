import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { merge, Subject, tap, throttle, timer } from "rxjs";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * The minimum time between two events of a subscription, in milliseconds. Events in between are dropped, so
     * each event has to replace the one before. The first event arrives at once, and the last one is never
     * dropped.
     */
    throttleInterval?: number;
  }
}

/**
 * Throttles the events of subscriptions with a `throttleInterval`. Otherwise a busy chat would render its
 * screen again with every event.
 */
export const createThrottleLink = () => {
  const mutationResponses = new Subject<void>();
  return new ApolloLink((operation, forward) => {
    const responses = forward(operation);
    // A held event is older than the mutation's response, and would undo it for a moment. So it goes first.
    if (operation.operationType === OperationTypeNode.MUTATION) {
      return responses.pipe(tap(() => mutationResponses.next()));
    }
    const { throttleInterval } = operation.getContext();
    if (throttleInterval === undefined) return responses;
    const waitForNextEvent = () => merge(timer(throttleInterval), mutationResponses);
    return responses.pipe(throttle(waitForNextEvent, { leading: true, trailing: true }));
  });
};
