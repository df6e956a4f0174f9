import { ApolloLink } from "@apollo/client";
import { HttpLink } from "@apollo/client/link/http";
import { OperationTypeNode } from "graphql";
import { throwError, timeout } from "rxjs";
import { getRequestTimeout } from "../requestTimeout";
import { SocketLink, type SocketOptions } from "./SocketLink";

export type TransportOptions = {
  authToken: string | null;
  baseUrl: string;
  headers: Record<string, string>;
  /** Called when the server no longer accepts the user's token. Never called for guests. */
  onUnauthorized?: () => void;
};

/**
 * Aborts requests that take too long. Their error is the same as that of `fetch` in React Native when there
 * is no connection.
 */
const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({
      first: getRequestTimeout(operation.variables.input),
      with: () => throwError(() => new TypeError("Network request failed")),
    }),
  ),
);

/**
 * Sends queries and mutations over HTTP, and subscriptions over a WebSocket. HTTP requests have a timeout.
 * Otherwise, a lost response would leave the screen loading forever.
 */
export const createTransportLink = ({
  authToken,
  baseUrl,
  headers,
  onLateStart,
  onMissedEvents,
  onUnauthorized,
}: TransportOptions & Pick<SocketOptions, "onLateStart" | "onMissedEvents">) => {
  const url = `${baseUrl}/graphql`;
  const socketLink = new SocketLink({
    authToken,
    url: url.replace("http", "ws"),
    onLateStart,
    onMissedEvents,
  });
  const fetchAndReportUnauthorized: typeof fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (response.status === 401 && authToken !== null) onUnauthorized?.();
    return response;
  };
  const httpLink = new HttpLink({
    uri: url,
    credentials: "omit",
    fetch: fetchAndReportUnauthorized,
    headers: { Authorization: `Bearer ${authToken}`, ...headers },
  });
  const link = ApolloLink.split(
    ({ operationType }) => operationType === OperationTypeNode.SUBSCRIPTION,
    socketLink,
    timeoutLink.concat(httpLink),
  );
  return Object.assign(link, {
    closeSocket: () => socketLink.close(),
    reopenSocket: () => socketLink.reopen(),
  });
};
