import { ApolloLink } from "@apollo/client";
import { networkState } from "@quorvale/device";
import { type GraphQLFormattedError, print } from "graphql";
import { Observable, type Subscriber } from "rxjs";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * For a subscription: asks again for what its events keep current. It is called once if the socket didn't listen yet when
     * the subscription began, as nobody heard of what happened before.
     */
    catchUp?: () => unknown;
  }
}

type Subscription = {
  catchUp: (() => unknown) | undefined;
  observer: Subscriber<ApolloLink.Result>;
  start: object;
};

type Message =
  | { type: "connection_ack" | "connection_error" | "ka" }
  | { type: "complete"; id: string }
  | { type: "data"; id: string; payload: ApolloLink.Result }
  | { type: "error"; id: string; payload: GraphQLFormattedError | GraphQLFormattedError[] };

type Options = {
  authToken: string | null;
  url: string;
  /** Called with what has to be asked again when the socket listens later than it should have. */
  onLateStart: (catchUps: ReadonlySet<() => unknown>) => void;
  /** Called when events may have been missed, once it can be made up for. */
  onMissedEvents: () => void;
};

/** In milliseconds. A server that gives signs of life does so every 20 to 30 seconds. */
const LONGEST_SILENCE = 40_000;

/** How long whoever comes back to the app sees what is old, if the socket can't be opened. */
const PATIENCE = 2000;

/**
 * Phones that lost their server together don't return together, as each then asks for all that it shows: the first attempts
 * of those that were listening are spread over ten seconds. Any other comes after half a second up to 20 seconds.
 */
const getPause = (wasListening: boolean, attempts: number): number =>
  wasListening ? Math.random() * 10_000 : Math.min(2 ** attempts, 20) * 500 * (1 + Math.random());

const followNetwork = (onChange: (isOnline: boolean) => void): (() => void) => {
  let wasOnline = true;
  return networkState.listen(({ isConnected, isInternetReachable }) => {
    const isOnline = isConnected && isInternetReachable !== false;
    if (isOnline !== wasOnline) onChange(isOnline);
    wasOnline = isOnline;
  });
};

/**
 * Carries all subscriptions over one WebSocket. The first of them opens it; from then on it is opened again whenever it is
 * lost, until `close` is called.
 */
export class SocketLink extends ApolloLink {
  readonly #options: Options;
  readonly #subscriptions = new Map<string, Subscription>();
  #lastId = 0;
  #socket: WebSocket | null = null;
  #isReady = false;
  /** Since the socket last began to listen. */
  #wasOffline = false;
  #attempts = 0;
  #mayHaveMissedEvents = false;
  /** When it was last made up for such events. */
  #lastMakingUp = 0;
  /** Waits for the next attempt, or for a sign of life. */
  #timer?: ReturnType<typeof setTimeout>;
  /** Runs from the return to the app until the socket listens. */
  #patience?: ReturnType<typeof setTimeout>;
  /** Set from the first subscription on. */
  #stopFollowingNetwork?: () => void;

  constructor(options: Options) {
    super((operation) => new Observable((observer) => this.#subscribe(operation, observer)));
    this.#options = options;
  }

  close(): void {
    clearTimeout(this.#patience);
    this.#stopFollowingNetwork?.();
    this.#stopFollowingNetwork = () => {};
    this.#drop();
  }

  /** For the return to the app: a phone closes its connections without a word, and the events of that time are lost. */
  reopen(): void {
    // The network may have come back a moment before the person did.
    if (Date.now() - this.#lastMakingUp < PATIENCE) return;
    this.#reconnect();
    clearTimeout(this.#patience);
    this.#patience = setTimeout(() => this.#makeUpForMissedEvents(), PATIENCE);
  }

  #subscribe(operation: ApolloLink.Operation, observer: Subscription["observer"]) {
    const { operationName, query, variables } = operation;
    const { catchUp } = operation.getContext();
    const id = String(++this.#lastId);
    const start = { id, type: "start", payload: { operationName, query: print(query), variables } };
    this.#subscriptions.set(id, { catchUp, observer, start });
    if (this.#isReady) this.#send(start);
    if (!this.#stopFollowingNetwork) {
      this.#connect();
      this.#stopFollowingNetwork = followNetwork((isOnline) => {
        if (isOnline && this.#wasOffline) {
          // Right after the return an attempt may still fail. The next one needn't wait as if the server were gone.
          this.#attempts = 0;
          this.#reconnect();
        }
        if (!isOnline) this.#wasOffline = true;
      });
    }
    return () => {
      if (this.#subscriptions.delete(id) && this.#isReady) this.#send({ id, type: "stop" });
    };
  }

  #connect(): void {
    this.#drop();
    const { authToken, url } = this.#options;
    const socket = new WebSocket(url, "graphql-ws");
    socket.onopen = () => this.#send({ type: "connection_init", payload: { authToken } });
    socket.onmessage = ({ data }) => this.#read(JSON.parse(data));
    socket.onclose = () => this.#retry();
    this.#socket = socket;
    this.#expectMessage();
  }

  #drop(): void {
    clearTimeout(this.#timer);
    this.#isReady = false;
    const socket = this.#socket;
    if (!socket) return;
    // A dead connection takes its time to close; what it still reports is of no interest.
    socket.onmessage = socket.onclose = null;
    // Android closes only what is open: a socket that still connects would stay.
    socket.onopen = () => socket.close();
    socket.close();
    this.#socket = null;
  }

  #reconnect(): void {
    this.#mayHaveMissedEvents = true;
    this.#connect();
  }

  #retry(): void {
    const pause = getPause(this.#isReady, this.#attempts++);
    this.#drop();
    this.#timer = setTimeout(() => this.#reconnect(), pause);
  }

  #expectMessage(): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => this.#retry(), LONGEST_SILENCE);
  }

  #send(message: object): void {
    this.#socket?.send(JSON.stringify(message));
  }

  #read(message: Message): void {
    switch (message.type) {
      case "connection_ack":
        this.#startAll();
        break;
      case "connection_error":
        this.#retry();
        break;
      case "ka":
        this.#expectMessage();
        break;
      case "data":
        this.#subscriptions.get(message.id)?.observer.next(message.payload);
        break;
      case "error":
        this.#end(message.id, { errors: [message.payload].flat() });
        break;
      case "complete":
        this.#end(message.id);
    }
  }

  #end(id: string, lastResult?: ApolloLink.Result): void {
    const { observer } = this.#subscriptions.get(id) ?? {};
    this.#subscriptions.delete(id);
    if (lastResult) observer?.next(lastResult);
    observer?.complete();
  }

  #startAll(): void {
    clearTimeout(this.#timer);
    this.#attempts = 0;
    this.#isReady = true;
    this.#wasOffline = false;
    const subscriptions = [...this.#subscriptions.values()];
    for (const { start } of subscriptions) this.#send(start);
    if (this.#mayHaveMissedEvents) this.#makeUpForMissedEvents();
    // Several subscriptions may keep the same list current.
    else this.#options.onLateStart(new Set(subscriptions.flatMap(({ catchUp }) => catchUp ?? [])));
  }

  #makeUpForMissedEvents(): void {
    clearTimeout(this.#patience);
    this.#lastMakingUp = Date.now();
    this.#mayHaveMissedEvents = false;
    this.#options.onMissedEvents();
  }
}
