import { ApolloClient, ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { HttpLink } from "@apollo/client/link/http";
import { OperationTypeNode } from "graphql";
import { catchError, map, of, ReplaySubject, takeUntil, throwError, throwIfEmpty, timeout } from "rxjs";
import { omit } from "../utilities/records";
import { apolloCache } from "./apolloCache";
import { createDeduplicationLink } from "./deduplicationLink";
import { SessionEndedError } from "./errors";
import { isNotFound } from "./isNotFound";
import { networkOnly } from "./networkOnly";
import { nullDefaultsLink } from "./nullDefaultsLink";
import { refetchSignal } from "./refetchSignal";
import { getRequestTimeout } from "./requestTimeout";
import { SocketLink } from "./SocketLink";
import { createStaleResponseLink } from "./staleResponseLink";
import { createThrottleLink } from "./throttleLink";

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
  /** Called when the server no longer takes the token of this client, and never for a guest. */
  onUnauthorized?: () => void;
};

/** Screens know the server's refusals by their whole text, which begins like this. */
export const GRAPHQL_ERROR_PREFIX = "GraphQL error";

CombinedGraphQLErrors.formatMessage = (errors) =>
  errors.map(({ message }) => `${GRAPHQL_ERROR_PREFIX}: ${message}`).join("\n");

/** Ends a request without an answer as the phone ends one without a connection. */
const timeoutLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    timeout({
      first: getRequestTimeout(operation.variables.input),
      with: () => throwError(() => new TypeError("Network request failed")),
    }),
  ),
);

/**
 * Nothing is near a phone that doesn't know where it is: its lists hold what is anywhere. The cache knows them by what their
 * screens ask for, so that only the server is asked otherwise.
 */
const omitDistanceLink = new ApolloLink((operation, forward) => {
  const { input, ...others } = operation.variables;
  if (input?.withinDistance != null && input.lat == null) {
    operation.variables = { ...others, input: omit(input, "withinDistance") };
  }
  return forward(operation);
});

/** Whether the server gave nothing but reasons. That a thing doesn't exist is an answer like any other. */
const isRejection = (answer: ApolloLink.Result): boolean =>
  Boolean(answer.errors) &&
  Object.values(answer.data ?? {}).every((field) => field == null) &&
  !isNotFound(new CombinedGraphQLErrors(answer));

/** In milliseconds. */
const RETRY_DELAY_MS = 5000;

/**
 * Without a connection, or when the server refuses, a query is answered with what the cache holds: a failure would empty the
 * screen that shows it. Whoever wants the server's own answer or none says `skipCacheFallback` in the context.
 */
const cacheFallbackLink = new ApolloLink((operation, forward) => {
  const { client, operationType, query, variables } = operation;
  const isForScreen = operationType === OperationTypeNode.QUERY && !operation.getContext().skipCacheFallback;
  const readCachedData = () => (isForScreen ? client.cache.readQuery<object>({ query, variables }) : null);
  return forward(operation).pipe(
    map((answer) => (isRejection(answer) ? { ...answer, data: readCachedData() ?? answer.data } : answer)),
    catchError((error: Error) => {
      const data = readCachedData();
      if (!data) throw error;
      // Only this answer may have got lost, such as the one after a change: the screen would go on showing what was before.
      setTimeout(() => void client.query({ ...networkOnly, query, variables }), RETRY_DELAY_MS);
      return of({ data, errors: [{ message: error.message }] });
    }),
  );
});

/** The way to the API of one person on one server. It lasts until another takes its place. */
export class AppClient extends ApolloClient {
  readonly #forgetUnderWay: () => void;
  readonly #socket: SocketLink;
  readonly #stopped: ReplaySubject<void>;

  constructor({ authToken, baseUrl, headers, clientAwareness, onUnauthorized }: Options) {
    const url = `${baseUrl}/graphql`;
    const deduplication = createDeduplicationLink();
    const socket = new SocketLink({
      authToken,
      url: url.replace("http", "ws"),
      onLateStart: deduplication.runWithNewRequests,
      onMissedEvents: () => this.#renewQueries(),
    });
    const fetchAndReportUnauthorized: typeof fetch = async (address, request) => {
      const response = await fetch(address, request);
      if (response.status === 401 && authToken !== null) onUnauthorized?.();
      return response;
    };
    const stopped = new ReplaySubject<void>(1);
    const untilStopped = new ApolloLink((operation, forward) =>
      forward(operation).pipe(
        takeUntil(stopped),
        throwIfEmpty(() => new SessionEndedError()),
      ),
    );
    const transport = ApolloLink.split(
      ({ operationType }) => operationType === OperationTypeNode.SUBSCRIPTION,
      socket,
      timeoutLink.concat(
        new HttpLink({
          uri: url,
          credentials: "omit",
          fetch: fetchAndReportUnauthorized,
          headers: { Authorization: `Bearer ${authToken}`, ...headers },
        }),
      ),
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
      link: ApolloLink.from([
        untilStopped,
        cacheFallbackLink,
        deduplication.link,
        createStaleResponseLink(),
        createThrottleLink(),
        nullDefaultsLink,
        omitDistanceLink,
        transport,
      ]),
      // The client's own sharing takes an answer from before a change for one that was asked for after it.
      queryDeduplication: false,
    });
    this.#forgetUnderWay = deduplication.clearPending;
    this.#socket = socket;
    this.#stopped = stopped;
  }

  /** Asks again for all that the open screens show, for whoever comes back to the app. It stays there until the answers come. */
  reconnectAndRefetch(): void {
    this.#socket.reopen();
  }

  #renewQueries(): void {
    // An answer that is under way left before what was missed, and may never come.
    this.#forgetUnderWay();
    // The cache remembers each way in which it was read. Lists that begin at the present time would add 300 KB every time.
    apolloCache.gc({ resetResultCache: true });
    // Lists that begin at the present time move on to it, and ask as soon as they are drawn with it.
    refetchSignal.emit();
    setTimeout(() => {
      for (const query of this.getObservableQueries()) void query.refetch();
    });
  }

  /** Gives the WebSocket back. Requests under way still get their answers. */
  close(): void {
    this.#socket.close();
  }

  /** Ends everything: no answer that is still under way, or is asked for later, reaches a screen or the cache. */
  override stop(): void {
    // First: what the client itself drops is rejected.
    this.#stopped.next();
    super.stop();
    this.close();
  }
}
