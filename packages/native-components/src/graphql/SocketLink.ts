import { ApolloLink } from "@apollo/client";
import { networkState } from "@quorvale/device";
import { type GraphQLFormattedError, print } from "graphql";
import { Observable, type Subscriber } from "rxjs";

type Subscription = { observer: Subscriber<ApolloLink.Result>; start: object };

type Message =
  | { type: "connection_ack" | "connection_error" | "ka" }
  | { type: "complete"; id: string }
  | { type: "data"; id: string; payload: ApolloLink.Result }
  | { type: "error"; id: string; payload: GraphQLFormattedError | GraphQLFormattedError[] };

type Options = {
  authToken: string | null;
  url: string;
  /** Called when the socket stands, if events may have been missed before. */
  onRestored: () => void;
};

/** In milliseconds. A server that gives signs of life does so every 20 to 30 seconds. */
const LONGEST_SILENCE = 40_000;

/** From half a second up to 20 seconds, never the same: phones that lost their server together don't return together. */
const getPause = (attempts: number): number => Math.min(2 ** attempts, 20) * 500 * (1 + Math.random());

const onReturnOfNetwork = (callback: () => void): (() => void) => {
  let wasOnline = true;
  return networkState.listen(({ isConnected, isInternetReachable }) => {
    const isOnline = isConnected && isInternetReachable !== false;
    if (isOnline && !wasOnline) callback();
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
  #attempts = 0;
  #mayHaveMissedEvents = false;
  /** Waits for the next attempt, or for a sign of life. */
  #timer?: ReturnType<typeof setTimeout>;
  /** Set from the first subscription on. */
  #stopFollowingNetwork?: () => void;

  constructor(options: Options) {
    super((operation) => new Observable((observer) => this.#subscribe(operation, observer)));
    this.#options = options;
  }

  close(): void {
    this.#stopFollowingNetwork?.();
    this.#stopFollowingNetwork = () => {};
    this.#drop();
  }

  #subscribe({ operationName, query, variables }: ApolloLink.Operation, observer: Subscription["observer"]) {
    const id = String(++this.#lastId);
    const start = { id, type: "start", payload: { operationName, query: print(query), variables } };
    this.#subscriptions.set(id, { observer, start });
    if (this.#isReady) this.#send(start);
    if (!this.#stopFollowingNetwork) {
      this.#connect();
      this.#stopFollowingNetwork = onReturnOfNetwork(() => this.#connect());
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
    if (!this.#socket) return;
    // A dead connection takes its time to close; what it still reports is of no interest.
    this.#socket.onopen = this.#socket.onmessage = this.#socket.onclose = null;
    this.#socket.close();
    this.#socket = null;
    this.#mayHaveMissedEvents = true;
  }

  #retry(): void {
    this.#drop();
    this.#timer = setTimeout(() => this.#connect(), getPause(this.#attempts++));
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
    for (const { start } of this.#subscriptions.values()) this.#send(start);
    if (this.#mayHaveMissedEvents) this.#options.onRestored();
  }
}
