import { ApolloClient, ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { apolloCache } from "./apolloCache";
import { createCacheFallbackLink } from "./links/cacheFallbackLink";
import { createDeduplicationLink } from "./links/deduplicationLink";
import { createDistanceFilterLink } from "./links/distanceFilterLink";
import { createNullDefaultsLink } from "./links/nullDefaultsLink";
import { createSignOutLink } from "./links/signOutLink";
import { createStaleResponseLink } from "./links/staleResponseLink";
import { createThrottleLink } from "./links/throttleLink";
import { createTransportLink, type TransportOptions } from "./links/transportLink";
import { refetchSignal } from "./refetchSignal";

/**
 * Tells TypeScript that all requests use the error policy "all" by default, as `defaultOptions` below says.
 * This changes the types of their results.
 */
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

type Options = TransportOptions & {
  /** The name and version that the client reports to the server. */
  clientAwareness: { name: string; version: string };
};

/**
 * The beginning of every error message from the server. Screens compare the whole message, including this
 * prefix.
 */
export const GRAPHQL_ERROR_PREFIX = "GraphQL error";

CombinedGraphQLErrors.formatMessage = (errors) =>
  errors.map(({ message }) => `${GRAPHQL_ERROR_PREFIX}: ${message}`).join("\n");

/**
 * The API client of one user or guest on one server. The app creates a new client when the user or the server
 * changes.
 */
export class AppClient extends ApolloClient {
  readonly #deduplicationLink: ReturnType<typeof createDeduplicationLink>;
  readonly #signOutLink: ReturnType<typeof createSignOutLink>;
  readonly #transportLink: ReturnType<typeof createTransportLink>;

  constructor({ clientAwareness, ...transportOptions }: Options) {
    const signOutLink = createSignOutLink();
    const deduplicationLink = createDeduplicationLink();
    const transportLink = createTransportLink({
      ...transportOptions,
      onLateStart: deduplicationLink.refetchWithNewRequests,
      onMissedEvents: () => this.#refetchActiveQueries(),
    });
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
      // A request passes through the links from top to bottom, and its response from bottom to top.
      link: ApolloLink.from([
        signOutLink,
        createCacheFallbackLink(),
        deduplicationLink,
        createStaleResponseLink(),
        createThrottleLink(),
        createNullDefaultsLink(),
        createDistanceFilterLink(),
        transportLink,
      ]),
      // `deduplicationLink` does this instead. With Apollo's own deduplication, a query that is sent after a
      // mutation could get the response to a request from before the mutation.
      queryDeduplication: false,
    });
    this.#deduplicationLink = deduplicationLink;
    this.#signOutLink = signOutLink;
    this.#transportLink = transportLink;
  }

  /**
   * Reconnects the WebSocket and refetches all active queries. Called when the app returns to the foreground.
   * Screens keep showing their old data until the new data arrives.
   */
  reconnectAndRefetch(): void {
    this.#transportLink.reopenSocket();
  }

  #refetchActiveQueries(): void {
    // The refetched queries must not share the requests that are already in flight. Those were sent before
    // the events that the app has missed, and their responses may never arrive.
    this.#deduplicationLink.clearPendingRequests();
    // Frees memory, because the cache remembers the result of every read. Lists that start at the current
    // time would otherwise add 300 KB with each refetch.
    apolloCache.gc({ resetResultCache: true });
    // Lists that start at the current time need new variables. This signal makes them render with new ones,
    // which also fetches their data.
    refetchSignal.emit();
    setTimeout(() => {
      for (const query of this.getObservableQueries()) void query.refetch();
    });
  }

  /** Closes the WebSocket. Requests in flight still get their responses. */
  close(): void {
    this.#transportLink.closeSocket();
  }

  /**
   * Ends all requests in flight and rejects all later ones, so that no response can reach a screen or the
   * cache any more.
   */
  override stop(): void {
    // This has to come before `super.stop()`, where Apollo rejects the requests in flight with an error of
    // its own.
    this.#signOutLink.endSession();
    super.stop();
    this.close();
  }
}
