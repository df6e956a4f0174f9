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

/** Adds the default error policy below to the types of results. */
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

/** Starts the message of every error that the server returns. Screens compare the whole message. */
export const GRAPHQL_ERROR_PREFIX = "GraphQL error";

CombinedGraphQLErrors.formatMessage = (errors) =>
  errors.map(({ message }) => `${GRAPHQL_ERROR_PREFIX}: ${message}`).join("\n");

/** The API client of one user or guest on one server. Another user or server gets a new one. */
export class AppClient extends ApolloClient {
  readonly #deduplicationLink: ReturnType<typeof createDeduplicationLink>;
  readonly #signOutLink: ReturnType<typeof createSignOutLink>;
  readonly #transportLink: ReturnType<typeof createTransportLink>;

  constructor({ clientAwareness, ...transportOptions }: Options) {
    const signOutLink = createSignOutLink();
    const deduplicationLink = createDeduplicationLink();
    const transportLink = createTransportLink({
      ...transportOptions,
      onLateStart: deduplicationLink.runWithNewRequests,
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
      // A request passes the links from top to bottom, and its response from bottom to top.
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
      // Apollo's own deduplication could give a query after a mutation the response to an earlier request.
      queryDeduplication: false,
    });
    this.#deduplicationLink = deduplicationLink;
    this.#signOutLink = signOutLink;
    this.#transportLink = transportLink;
  }

  /**
   * Reconnects the WebSocket and refetches all active queries, for the return to the foreground. Screens keep
   * their data.
   */
  reconnectAndRefetch(): void {
    this.#transportLink.reopenSocket();
  }

  #refetchActiveQueries(): void {
    // The requests in flight were sent before the missed events, and their responses may never arrive.
    this.#deduplicationLink.clearPendingRequests();
    // The cache remembers the result of every read. Lists that start at the current time would add 300 KB
    // with each refetch.
    apolloCache.gc({ resetResultCache: true });
    // Lists that start at the current time get new variables, and fetch when they render with them.
    refetchSignal.emit();
    setTimeout(() => {
      for (const query of this.getObservableQueries()) void query.refetch();
    });
  }

  /** Closes the WebSocket. Requests in flight still get their responses. */
  close(): void {
    this.#transportLink.closeSocket();
  }

  /** Ends all requests, also later ones: no response reaches a screen or the cache any more. */
  override stop(): void {
    // This has to come first, as Apollo rejects the requests in flight with an error of its own.
    this.#signOutLink.endSession();
    super.stop();
    this.close();
  }
}
