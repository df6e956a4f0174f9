import { ApolloClient, ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { apolloCache } from "./apolloCache";
import { createCacheFallbackLink } from "./links/cacheFallbackLink";
import { createDeduplicationLink } from "./links/deduplicationLink";
import { createDistanceFilterLink } from "./links/distanceFilterLink";
import { createNullDefaultsLink } from "./links/nullDefaultsLink";
import { createSignOutLink } from "./links/signOutLink";
import { createStaleResponseLink } from "./links/staleResponseLink";
import { createStartTimeLink } from "./links/startTimeLink";
import { createThrottleLink } from "./links/throttleLink";
import { createTransportLink, type TransportOptions } from "./links/transportLink";
import { refetchSignal } from "./refetchSignal";

/**
 * Tells TypeScript about the `errorPolicy` in `defaultOptions` below, because it changes the types of all
 * results.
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
 * The prefix of every error message from the server. Don't change it: screens compare whole messages,
 * including this prefix.
 */
export const GRAPHQL_ERROR_PREFIX = "GraphQL error";

// `cacheFallbackLink` adds an error with `isResponseLost` to the cached data when the server hasn't responded.
CombinedGraphQLErrors.formatMessage = (errors) =>
  errors
    .map(({ extensions, message }) =>
      extensions?.isResponseLost ? message : `${GRAPHQL_ERROR_PREFIX}: ${message}`,
    )
    .join("\n");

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
        createStartTimeLink(),
        transportLink,
      ]),
      // Apollo's own deduplication is off, because a query after a mutation could get outdated data from an
      // earlier request. `deduplicationLink` replaces it.
      queryDeduplication: false,
    });
    this.#deduplicationLink = deduplicationLink;
    this.#signOutLink = signOutLink;
    this.#transportLink = transportLink;
  }

  /**
   * Reconnects the WebSocket, and refetches the data of all open screens. The app calls this method when it
   * returns to the foreground.
   */
  reconnectAndRefetch(): void {
    this.#transportLink.reopenSocket();
  }

  #refetchActiveQueries(): void {
    // Makes all queries send new requests. The responses to earlier requests may be outdated, or may never
    // arrive.
    this.#deduplicationLink.clearPendingRequests();
    // Some queries contain the current time. This signal updates that time, and these queries then run again.
    refetchSignal.emit();
    // Free the memory of the results that the cache has computed, which grow by up to 2 MB with each refetch.
    // Don't do so each time: all open screens then compute their data again, which blocks a phone for half a
    // second.
    if (refetchSignal.getCount() % 10 === 0) apolloCache.gc({ resetResultCache: true });
    setTimeout(() => {
      // Starts with the newest queries, because they belong to the visible page.
      for (const query of [...this.getObservableQueries()].reverse()) void query.refetch();
    });
  }

  /** Closes the WebSocket. Requests in flight still get their responses. */
  close(): void {
    this.#transportLink.closeSocket();
  }

  /**
   * Ends all requests in flight, and rejects all later ones. After that, no response can reach a screen or
   * the cache.
   */
  override stop(): void {
    // Do this before `super.stop()`, which would reject the requests in flight with Apollo's own error.
    this.#signOutLink.endSession();
    super.stop();
    this.close();
  }
}
