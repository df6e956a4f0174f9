import { ApolloLink } from "@apollo/client";
import { networkState } from "@quorvale/device";
import { print } from "graphql";
import { Observable, type Subscriber } from "rxjs";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * For a subscription: refetches the query that its events keep up to date. This is necessary if the
     * subscription has started late, because the socket wasn't connected yet or the server had rejected the
     * subscription at first. The screen has then missed all earlier events.
     */
    catchUp?: () => unknown;
  }
}

type Subscription = {
  catchUp: (() => unknown) | undefined;
  /**
   * A new id each time the subscription starts. Undefined while a rejected subscription waits for its retry.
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
  /**
   * Called when subscriptions may have missed events, usually as soon as the socket has reconnected. All
   * active queries then have to be refetched.
   */
  onMissedEvents: () => void;
};

/**
 * How long to wait for the connection, or for the next keep-alive message, before reconnecting. In
 * milliseconds. Servers that send keep-alive messages do so every 20 to 30 seconds.
 */
const MAX_SILENCE = 40_000;

/**
 * How long the app waits for the socket after its return to the foreground, in milliseconds. If the socket
 * isn't connected by then, all queries are refetched anyway, because the screens still show old data.
 */
const TIMEOUT_MS = 2000;

const MINUTE = 60_000;

/**
 * Returns a random delay of up to ten seconds. This maximum doubles with each further attempt. When the
 * server fails, all phones lose their connection together. The random delays keep them from reconnecting and
 * refetching all their queries at the same moment.
 */
const getJitteredDelay = (attempts: number, maxDelay: number): number =>
  Math.random() * Math.min(10_000 * 2 ** attempts, maxDelay);

/**
 * Returns how long to wait before reconnecting. After the loss of a working connection, the delay is random,
 * so that phones don't all reconnect at once. If the socket couldn't connect at all, the first delay is at
 * most a second, and each further delay is about twice as long.
 */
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
 * Sends all subscriptions over one WebSocket. The first subscription opens the socket. From then on, the link
 * reconnects whenever the connection is lost, until `close` is called. If the server rejects or ends a
 * subscription, the link starts it again and again until its screen unsubscribes.
 */
export class SocketLink extends ApolloLink {
  readonly #options: SocketOptions;
  readonly #subscriptions = new Set<Subscription>();
  #lastId = 0;
  /** Counts how often in a row the server has rejected each subscription. The keys are the query texts. */
  #rejections = new Map<string, number>();
  /**
   * Triggers the retry of the rejected subscriptions. After the retry, the same timer resets `#rejections`,
   * unless a subscription is rejected again within a minute.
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
  /**
   * Triggers the next attempt to connect. While the socket is open, each keep-alive message restarts this
   * timer.
   */
  #timer?: ReturnType<typeof setTimeout>;
  /**
   * Triggers a refetch of all active queries if the socket isn't ready soon after the app's return to the
   * foreground.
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
   * Reconnects when the app returns to the foreground. Phones silently close the connections of apps in the
   * background, so the app has missed all events in the meantime.
   */
  reopen(): void {
    // If the phone's network came back just before the user returned to the app, the socket has already
    // reconnected, and all queries have just been refetched.
    if (Date.now() - this.#lastReportTime < TIMEOUT_MS) return;
    // Resets the number of failed attempts, which would delay the next ones. The last connections were closed
    // by the phone, not by a failing server.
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
          // This attempt may still fail, because the network has only just come back. Without the reset, the
          // next attempt would have to wait as long as if the server were down.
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
    // A dead connection takes a while to close. Without these handlers, its last events can't affect the next
    // socket.
    socket.onmessage = socket.onclose = null;
    // Android can't close a socket that is still connecting. So such a socket closes itself as soon as it is
    // open.
    socket.onopen = () => socket.close();
    socket.close();
    this.#socket = null;
  }

  #reconnect(): void {
    this.#mayHaveMissedEvents = true;
    this.#connect();
  }

  #scheduleReconnect(): void {
    // The delays only become short again if the connection has lasted for more than a minute. Otherwise, a
    // server that keeps crashing would receive all queries again every few seconds.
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
    // The `catchUp` functions are in a set, so that a query isn't refetched several times if several
    // subscriptions belong to it.
    else this.#options.onLateStart(new Set(subscriptions.flatMap(({ catchUp }) => catchUp ?? [])));
  }

  #getRejected(): Subscription[] {
    return [...this.#subscriptions].filter(({ id }) => id === undefined);
  }

  #countRejections({ payload }: Subscription): number {
    return this.#rejections.get(payload.query) ?? 0;
  }

  /**
   * Schedules a retry for a subscription that the server has rejected. The delay grows with each rejection,
   * because the server may never accept some subscriptions, such as those of a guest. All rejected
   * subscriptions are retried together, after the delay of the one that was rejected least often.
   */
  #handleRejection(id: string): void {
    const subscription = this.#findSubscription(id);
    // There is no such subscription if its screen has unsubscribed, or if the server sends "complete" after
    // an "error" that was already handled.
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
    // Only the rejected subscriptions keep their counts. The server has accepted all others since the last
    // retry.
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
