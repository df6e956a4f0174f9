import { ApolloClient, ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { HttpLink } from "@apollo/client/link/http";
import { GraphQLError, OperationTypeNode } from "graphql";
import { catchError, Observable, of, ReplaySubject, takeUntil, throwIfEmpty } from "rxjs";
import { SubscriptionClient } from "subscriptions-transport-ws";
import { apolloCache } from "./apolloCache";

/** Makes the types of results tell of the error policy below. */
declare module "@apollo/client" {
  namespace ApolloClient {
    namespace DeclareDefaultOptions {
      interface Mutate {
        errorPolicy?: "all";
      }
      interface Query {
        errorPolicy?: "all";
      }
      interface WatchQuery {
        errorPolicy?: "all";
      }
    }
  }
}

type Options = {
  authToken: string | null;
  baseUrl: string;
  headers: Record<string, string>;
  /** How the client calls itself to the server. */
  clientAwareness: { name: string; version: string };
};

/** Screens know the server's refusals by their whole text, which begins like this. */
export const GRAPHQL_ERROR = "GraphQL error";

CombinedGraphQLErrors.formatMessage = (errors) =>
  errors.map(({ message }) => `${GRAPHQL_ERROR}: ${message}`).join("\n");

/** The client's own link for this protocol does the same, but warns at every start that it is deprecated. */
const toLink = (socket: SubscriptionClient) =>
  new ApolloLink(
    (operation) =>
      new Observable((observer) => {
        const subscription = socket.request(operation).subscribe(observer);
        return () => subscription.unsubscribe();
      }),
  );

/**
 * Without a connection, a query is answered with what the cache holds: a failure would empty the screen that shows it.
 * Whoever wants the server's own answer or none says `needsServer` in the context.
 */
const keepHeldData = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((error: Error) => {
      const { client, operationType, query, variables } = operation;
      const isForScreen = operationType === OperationTypeNode.QUERY && !operation.getContext().needsServer;
      const data = isForScreen ? client.cache.readQuery<object>({ query, variables }) : null;
      if (!data) throw error;
      return of({ data, errors: [new GraphQLError(error.message)] });
    }),
  ),
);

/** The way to the API of one person on one server. It lasts until another takes its place. */
export class AppClient extends ApolloClient {
  readonly #socket: SubscriptionClient;
  readonly #stopped: ReplaySubject<void>;

  constructor({ authToken, baseUrl, headers, clientAwareness }: Options) {
    const url = `${baseUrl}/graphql`;
    const socketOptions = { connectionParams: { authToken }, lazy: true, reconnect: true };
    const socket = new SubscriptionClient(url.replace("http", "ws"), socketOptions, WebSocket);
    const stopped = new ReplaySubject<void>(1);
    const untilStopped = new ApolloLink((operation, forward) =>
      forward(operation).pipe(
        takeUntil(stopped),
        throwIfEmpty(() => new Error("The session ended before the answer came")),
      ),
    );
    const transport = ApolloLink.split(
      ({ operationType }) => operationType === OperationTypeNode.SUBSCRIPTION,
      toLink(socket),
      new HttpLink({ uri: url, headers: { Authorization: `Bearer ${authToken}`, ...headers } }),
    );
    super({
      cache: apolloCache,
      clientAwareness,
      defaultOptions: {
        mutate: { errorPolicy: "all" },
        query: { errorPolicy: "all" },
        watchQuery: {
          errorPolicy: "all",
          fetchPolicy: "cache-and-network",
          nextFetchPolicy: "cache-first",
          refetchWritePolicy: "merge",
        },
      },
      link: ApolloLink.from([untilStopped, keepHeldData, transport]),
    });
    this.#socket = socket;
    this.#stopped = stopped;
  }

  /** Gives the WebSocket back. Requests under way still get their answers. */
  close(): void {
    this.#socket.close();
    // While it waits to reconnect there is no socket to close yet.
    this.#socket.onReconnecting(() => this.#socket.close());
  }

  /** Ends everything: no answer that is still under way, or is asked for later, reaches a screen or the cache. */
  override stop(): void {
    super.stop();
    this.#stopped.next();
    this.close();
  }
}
