import { ApolloLink } from "@apollo/client";
import { networkState } from "@quorvale/device";
import { print } from "graphql";
import { Observable, type Subscriber } from "rxjs";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * Refetches the data that a GraphQL subscription keeps up to date. Called if the subscription couldn't
     * start at once, because the screen may have missed events.
     */
    catchUp?: () => unknown;
  }
}

type Subscription = {
  catchUp: (() => unknown) | undefined;
  /**
   * A new id each time the subscription starts. Undefined while the subscription waits for its first start or
   * for a retry.
   */
  id?: string;
  observer: Subscriber<ApolloLink.Result>;
  payload: { operationName?: string; query: string; variables: object };
};

type Message =
  | { type: "connection_ack" | "connection_error" | "ka" }
  | { type: "complete" | "error"; id: string }
  | { type: "data"; id: string; payload: ApolloLink.Result };

export type SocketOptions = {
  authToken: string | null;
  url: string;
  /** Called with the `catchUp` functions of subscriptions that started late. */
  onLateStart: (catchUps: ReadonlySet<() => unknown>) => void;
  /** Called when subscriptions may have missed events. All active queries then have to be refetched. */
  onMissedEvents: () => void;
};

/**
 * How long to wait for the connection or for the next keep-alive message, in milliseconds. After that, the
 * app reconnects. If a server sends keep-alive messages, they come every 20 to 30 seconds.
 */
const MAX_SILENCE_MS = 40_000;

/**
 * How long the app waits for the socket after its return to the foreground, in milliseconds. After that, it
 * refetches all queries even without the socket, because the screens show old data.
 */
const TIMEOUT_MS = 2000;

const MINUTE_MS = 60_000;

/**
 * Returns a random delay in milliseconds, so that phones don't all reconnect at the same moment after a
 * server failure. The delay is at most ten seconds at first. This maximum doubles with each attempt.
 */
const getJitteredDelay = (attempts: number, maxDelay: number): number =>
  Math.random() * Math.min(10_000 * 2 ** attempts, maxDelay);

/**
 * Returns how long to wait before reconnecting, in milliseconds. If a working connection was lost, the delay
 * is random, because all phones may have lost theirs. If the socket couldn't connect at all, the first delay
 * is at most a second, and later ones are longer.
 */
const getReconnectDelay = (wasReady: boolean, attempts: number): number =>
  wasReady
    ? getJitteredDelay(attempts, MINUTE_MS)
    : (1 + Math.random()) * Math.min(500 * 2 ** attempts, MINUTE_MS / 2);

const subscribeToNetwork = (onChange: (isOnline: boolean) => void): (() => void) => {
  let wasOnline = true;
  return networkState.listen(({ isConnected, isInternetReachable }) => {
    const isOnline = isConnected && isInternetReachable !== false;
    if (isOnline !== wasOnline) onChange(isOnline);
    wasOnline = isOnline;
  });
};

/**
 * Sends all GraphQL subscriptions over one WebSocket, which the first subscription opens. If the connection
 * is lost, the link reconnects until `close` is called. If the server rejects or ends a subscription, the
 * link retries it until the screen unsubscribes.
 */
export class SocketLink extends ApolloLink {
  readonly #options: SocketOptions;
  readonly #subscriptions = new Set<Subscription>();
  #lastId = 0;
  /** How many times in a row the server has rejected each GraphQL subscription, by the text of its query. */
  #rejections = new Map<string, number>();
  /**
   * The timer that retries the rejected GraphQL subscriptions. After a minute without another rejection, it
   * also resets `#rejections`.
   */
  #rejectionTimer?: ReturnType<typeof setTimeout>;
  #socket: WebSocket | null = null;
  #isReady = false;
  #readyTime = 0;
  /** Whether the network was lost since the socket was last ready. */
  #wasOffline = false;
  #attempts = 0;
  #mayHaveMissedEvents = false;
  /** When `onMissedEvents` was last called. */
  #lastReportTime = 0;
  /** The timer for the next attempt to connect. Each keep-alive message restarts it. */
  #timer?: ReturnType<typeof setTimeout>;
  /**
   * The timer that refetches all active queries if the socket reconnects too slowly after the app's return to
   * the foreground.
   */
  #foregroundTimer?: ReturnType<typeof setTimeout>;
  /** Undefined until the first subscription starts. */
  #unsubscribeFromNetwork?: () => void;

  constructor(options: SocketOptions) {
    super((operation) => new Observable((observer) => this.#subscribe(operation, observer)));
    this.#options = options;
  }

  close(): void {
    clearTimeout(this.#foregroundTimer);
    this.#unsubscribeFromNetwork?.();
    this.#unsubscribeFromNetwork = () => {};
    this.#closeSocket();
  }

  /**
   * Reconnects when the app returns to the foreground. Phones close the connections of apps in the background
   * without reporting it.
   */
  reopen(): void {
    // The socket has just reconnected, and all queries were refetched. This happens if the network returns
    // just before the app does.
    if (Date.now() - this.#lastReportTime < TIMEOUT_MS) return;
    // Keeps the next delays short. The phone has closed the last connections, not a failing server.
    this.#attempts = 0;
    this.#reconnect();
    clearTimeout(this.#foregroundTimer);
    this.#foregroundTimer = setTimeout(() => this.#reportMissedEvents(), TIMEOUT_MS);
  }

  #subscribe(operation: ApolloLink.Operation, observer: Subscription["observer"]) {
    const { operationName, query, variables } = operation;
    const { catchUp } = operation.getContext();
    const payload = { operationName, query: print(query), variables };
    const subscription: Subscription = { catchUp, observer, payload };
    this.#subscriptions.add(subscription);
    if (this.#isReady) this.#start(subscription);
    if (!this.#unsubscribeFromNetwork) {
      this.#connect();
      this.#unsubscribeFromNetwork = subscribeToNetwork((isOnline) => {
        if (isOnline && this.#wasOffline) {
          // Keeps the next delay short. This attempt may still fail, because the network has only just come
          // back.
          this.#attempts = 0;
          this.#reconnect();
        }
        if (!isOnline) this.#wasOffline = true;
      });
    }
    return () => {
      this.#subscriptions.delete(subscription);
      const { id } = subscription;
      if (id && this.#isReady) this.#send({ id, type: "stop" });
    };
  }

  #connect(): void {
    this.#closeSocket();
    const { authToken, url } = this.#options;
    const socket = new WebSocket(url, "graphql-ws");
    socket.onopen = () => this.#send({ type: "connection_init", payload: { authToken } });
    socket.onmessage = ({ data }) => this.#handleMessage(JSON.parse(data));
    socket.onclose = () => this.#scheduleReconnect();
    this.#socket = socket;
    this.#restartSilenceTimer();
  }

  #closeSocket(): void {
    clearTimeout(this.#timer);
    clearTimeout(this.#rejectionTimer);
    this.#isReady = false;
    const socket = this.#socket;
    if (!socket) return;
    // Ignores the last events of this socket. A dead connection takes a while to close, and the next socket
    // may already be open.
    socket.onmessage = socket.onclose = null;
    // Android can't close a socket that is still connecting. This handler closes it as soon as it is open.
    socket.onopen = () => socket.close();
    socket.close();
    this.#socket = null;
  }

  #reconnect(): void {
    this.#mayHaveMissedEvents = true;
    this.#connect();
  }

  #scheduleReconnect(): void {
    // Makes the delays short again, but only after a stable connection. Otherwise, a server that keeps
    // crashing would get all queries again every few seconds.
    if (this.#isReady && Date.now() - this.#readyTime > MINUTE_MS) this.#attempts = 0;
    const delay = getReconnectDelay(this.#isReady, this.#attempts++);
    this.#closeSocket();
    this.#timer = setTimeout(() => this.#reconnect(), delay);
  }

  #restartSilenceTimer(): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => this.#scheduleReconnect(), MAX_SILENCE_MS);
  }

  #send(message: object): void {
    this.#socket?.send(JSON.stringify(message));
  }

  #handleMessage(message: Message): void {
    switch (message.type) {
      case "connection_ack":
        this.#handleReady();
        break;
      case "connection_error":
        this.#scheduleReconnect();
        break;
      case "ka":
        this.#restartSilenceTimer();
        break;
      case "data":
        this.#findSubscription(message.id)?.observer.next(message.payload);
        break;
      case "complete":
      case "error":
        this.#handleRejection(message.id);
    }
  }

  #findSubscription(id: string): Subscription | undefined {
    return [...this.#subscriptions].find((subscription) => subscription.id === id);
  }

  #handleReady(): void {
    clearTimeout(this.#timer);
    this.#isReady = true;
    this.#readyTime = Date.now();
    this.#wasOffline = false;
    this.#startAndCatchUp([...this.#subscriptions]);
  }

  #start(subscription: Subscription): void {
    subscription.id = String(++this.#lastId);
    this.#send({ id: subscription.id, type: "start", payload: subscription.payload });
  }

  #startAndCatchUp(subscriptions: Subscription[]): void {
    this.#rejectionTimer = setTimeout(() => this.#rejections.clear(), MINUTE_MS);
    for (const subscription of subscriptions) this.#start(subscription);
    if (this.#mayHaveMissedEvents) this.#reportMissedEvents();
    // The set removes duplicates, because several subscriptions may refetch the same query.
    else this.#options.onLateStart(new Set(subscriptions.flatMap(({ catchUp }) => catchUp ?? [])));
  }

  #getRejected(): Subscription[] {
    return [...this.#subscriptions].filter(({ id }) => id === undefined);
  }

  #countRejections({ payload }: Subscription): number {
    return this.#rejections.get(payload.query) ?? 0;
  }

  /**
   * Schedules a retry for a GraphQL subscription that the server has rejected. The delay grows with each
   * rejection, because the server may never accept the subscription. For example, some subscriptions need an
   * account.
   *
   * A single timer retries all rejected subscriptions. Its delay is that of the subscription with the fewest
   * rejections.
   */
  #handleRejection(id: string): void {
    const subscription = this.#findSubscription(id);
    // The screen has already unsubscribed, or this rejection was already handled. The server may send
    // "complete" after "error".
    if (!subscription) return;
    const rejections = this.#countRejections(subscription);
    const isRetryScheduled = this.#getRejected().some((other) => this.#countRejections(other) <= rejections);
    subscription.id = undefined;
    if (isRetryScheduled) return;
    clearTimeout(this.#rejectionTimer);
    this.#rejectionTimer = setTimeout(
      () => this.#retryRejected(),
      getJitteredDelay(rejections, 5 * MINUTE_MS),
    );
  }

  #retryRejected(): void {
    const rejected = this.#getRejected();
    // Counts this rejection. All other subscriptions start again at zero, because the server has accepted
    // them.
    this.#rejections = new Map(
      rejected.map((subscription) => [subscription.payload.query, this.#countRejections(subscription) + 1]),
    );
    this.#startAndCatchUp(rejected);
  }

  #reportMissedEvents(): void {
    clearTimeout(this.#foregroundTimer);
    this.#lastReportTime = Date.now();
    this.#mayHaveMissedEvents = false;
    this.#options.onMissedEvents();
  }
}
