import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { merge, Subject, tap, throttle, timer } from "rxjs";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * The minimum time between two events of a subscription, in milliseconds. If several events arrive within
     * this time, only the last one is delivered. So use this option only if each event replaces the previous
     * one.
     */
    throttleInterval?: number;
  }
}

/**
 * Limits how often subscriptions with a `throttleInterval` deliver their events. Otherwise, every message in
 * a busy chat would re-render the screen.
 */
export const createThrottleLink = () => {
  const mutationResponses = new Subject<void>();
  return new ApolloLink((operation, forward) => {
    const responses = forward(operation);
    // Delivers a delayed event before the mutation's response. If the older event came later, it would undo
    // the change for a moment.
    if (operation.operationType === OperationTypeNode.MUTATION) {
      return responses.pipe(tap(() => mutationResponses.next()));
    }
    const { throttleInterval } = operation.getContext();
    if (throttleInterval === undefined) return responses;
    const createThrottleTimer = () => merge(timer(throttleInterval), mutationResponses);
    return responses.pipe(throttle(createThrottleTimer, { leading: true, trailing: true }));
  });
};
