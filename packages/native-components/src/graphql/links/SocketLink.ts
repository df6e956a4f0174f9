import { ApolloLink } from "@apollo/client";
import { networkState } from "@quorvale/device";
import { print } from "graphql";
import { Observable, type Subscriber } from "rxjs";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * For a subscription: refetches the query that its events keep current. Called when the subscription
     * starts late, because the socket wasn't ready or the server had rejected it: the events until then were
     * missed.
     */
    catchUp?: () => unknown;
  }
}

type Subscription = {
  catchUp: (() => unknown) | undefined;
  /** New with each start. Undefined while a rejected subscription waits for its retry. */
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
  /** Called when any subscription may have missed events, as soon as all queries can be refetched. */
  onMissedEvents: () => void;
};

/** In milliseconds. Servers that send keep-alive messages do so every 20 to 30 seconds. */
const MAX_SILENCE = 40_000;

/** How long the app shows old data after its return to the foreground when the socket can't connect. */
const TIMEOUT_MS = 2000;

const MINUTE = 60_000;

/**
 * Returns a random delay of up to ten seconds, and up to twice as long with each further attempt. This
 * spreads phones that lost the server together, as each of them refetches all its active queries.
 */
const getJitteredDelay = (attempts: number, maxDelay: number): number =>
  Math.random() * Math.min(10_000 * 2 ** attempts, maxDelay);

/** A socket that wasn't ready yet reconnects within a second, and then after delays that double each time. */
const getReconnectDelay = (wasReady: boolean, attempts: number): number =>
  wasReady
    ? getJitteredDelay(attempts, MINUTE)
    : (1 + Math.random()) * Math.min(500 * 2 ** attempts, MINUTE / 2);

const subscribeToNetwork = (onChange: (isOnline: boolean) => void): (() => void) => {
  let wasOnline = true;
  return networkState.listen(({ isConnected, isInternetReachable }) => {
    const isOnline = isConnected && isInternetReachable !== false;
    if (isOnline !== wasOnline) onChange(isOnline);
    wasOnline = isOnline;
  });
};

/**
 * Sends all subscriptions over one WebSocket. The first subscription opens it; from then on the link
 * reconnects whenever the connection is lost, until `close` is called. Subscriptions that the server rejects
 * or ends are retried until their screen unsubscribes.
 */
export class SocketLink extends ApolloLink {
  readonly #options: SocketOptions;
  readonly #subscriptions = new Set<Subscription>();
  #lastId = 0;
  /** How often in a row the server has rejected each subscription, by its query text. */
  #rejections = new Map<string, number>();
  /** Waits until the rejected subscriptions are retried, and then until they count as accepted. */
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
  /** Waits for the next attempt to connect, or for a message that shows that the server is alive. */
  #timer?: ReturnType<typeof setTimeout>;
  /** Runs from the return to the foreground until the socket is ready. */
  #foregroundTimer?: ReturnType<typeof setTimeout>;
  /** Defined from the first subscription on. */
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
   * Reconnects after the return to the foreground. Phones silently close the connections of apps in the
   * background, and the events of that time are lost.
   */
  reopen(): void {
    // The network may have come back just before the user did. Then all queries have just been refetched.
    if (Date.now() - this.#lastReportTime < TIMEOUT_MS) return;
    // The last connections were closed by the phone, not by a failing server.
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
          // The first attempt may still fail. The next one needn't wait as long as for a server that is down.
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
    // A dead connection takes a while to close. Its last events must not affect the next socket.
    socket.onmessage = socket.onclose = null;
    // Android can't close a socket that is still connecting, so this one closes as soon as it is open.
    socket.onopen = () => socket.close();
    socket.close();
    this.#socket = null;
  }

  #reconnect(): void {
    this.#mayHaveMissedEvents = true;
    this.#connect();
  }

  #scheduleReconnect(): void {
    // The delay is only reset after a minute. Otherwise a server that keeps crashing would get all queries
    // every few seconds.
    if (this.#isReady && Date.now() - this.#readyTime > MINUTE) this.#attempts = 0;
    const delay = getReconnectDelay(this.#isReady, this.#attempts++);
    this.#closeSocket();
    this.#timer = setTimeout(() => this.#reconnect(), delay);
  }

  #restartSilenceTimer(): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => this.#scheduleReconnect(), MAX_SILENCE);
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
    this.#rejectionTimer = setTimeout(() => this.#rejections.clear(), MINUTE);
    for (const subscription of subscriptions) this.#start(subscription);
    if (this.#mayHaveMissedEvents) this.#reportMissedEvents();
    // A set, as several subscriptions may refetch the same query.
    else this.#options.onLateStart(new Set(subscriptions.flatMap(({ catchUp }) => catchUp ?? [])));
  }

  #getRejected(): Subscription[] {
    return [...this.#subscriptions].filter(({ id }) => id === undefined);
  }

  #countRejections({ payload }: Subscription): number {
    return this.#rejections.get(payload.query) ?? 0;
  }

  /**
   * The server may reject some subscriptions each time, such as those of a guest, so their delay grows. One
   * that was rejected less often doesn't wait for them: they are retried together with it.
   */
  #handleRejection(id: string): void {
    const subscription = this.#findSubscription(id);
    // The screen may have unsubscribed, and "complete" may follow "error".
    if (!subscription) return;
    const rejections = this.#countRejections(subscription);
    const isRetryScheduled = this.#getRejected().some((other) => this.#countRejections(other) <= rejections);
    subscription.id = undefined;
    if (isRetryScheduled) return;
    clearTimeout(this.#rejectionTimer);
    this.#rejectionTimer = setTimeout(() => this.#retryRejected(), getJitteredDelay(rejections, 5 * MINUTE));
  }

  #retryRejected(): void {
    const rejected = this.#getRejected();
    // The server has accepted all others since the last retry, so their counts are dropped.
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
