import { ApolloLink } from "@apollo/client";
import { networkState } from "@quorvale/device";
import { print } from "graphql";
import { Observable, type Subscriber } from "rxjs";

declare module "@apollo/client" {
  interface DefaultContext {
    /**
     * For a subscription: asks again for what its events keep current. It is called once if the socket didn't listen yet when
     * the subscription began, and each time one that the server refused is started again: nobody heard of what happened before.
     */
    catchUp?: () => unknown;
  }
}

type Subscription = {
  catchUp: (() => unknown) | undefined;
  /** Each start has its own. None while a refused subscription waits for the next one. */
  id?: string;
  observer: Subscriber<ApolloLink.Result>;
  payload: { operationName?: string; query: string; variables: object };
};

type Message =
  | { type: "connection_ack" | "connection_error" | "ka" }
  | { type: "complete" | "error"; id: string }
  | { type: "data"; id: string; payload: ApolloLink.Result };

type Options = {
  authToken: string | null;
  url: string;
  /** Called with what has to be asked again when the socket listens later than it should have. */
  onLateStart: (catchUps: ReadonlySet<() => unknown>) => void;
  /** Called when events may have been missed, once it can be made up for. */
  onMissedEvents: () => void;
};

/** In milliseconds. A server that gives signs of life does so every 20 to 30 seconds. */
const MAX_SILENCE = 40_000;

/** How long whoever comes back to the app sees what is old, if the socket can't be opened. */
const TIMEOUT_MS = 2000;

/** The longest pause between two sockets. One that has stood for so long was no failure: the next pause is short again. */
const MINUTE = 60_000;

/**
 * Phones that the server cut off together don't return together, as each then asks for all that it shows: their first attempts
 * are spread over ten seconds, and each further one over twice as long.
 */
const getJitteredDelay = (attempts: number, longest: number): number =>
  Math.random() * Math.min(10_000 * 2 ** attempts, longest);

/** Whoever wasn't listening yet tries again within a second, and then after pauses twice as long each. */
const getReconnectDelay = (wasListening: boolean, attempts: number): number =>
  wasListening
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
 * Carries all subscriptions over one WebSocket. The first of them opens it; from then on it is opened again whenever it is
 * lost, until `close` is called. What the server refuses or ends is started again, as long as its page wants it.
 */
export class SocketLink extends ApolloLink {
  readonly #options: Options;
  readonly #subscriptions = new Set<Subscription>();
  #lastId = 0;
  /** How often in a row the server has refused each question. */
  #refusals = new Map<string, number>();
  /** Waits until the refused ones are started again, and then until they count as accepted. */
  #refusalTimer?: ReturnType<typeof setTimeout>;
  #socket: WebSocket | null = null;
  #isReady = false;
  #readyTime = 0;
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
    if (Date.now() - this.#lastMakingUp < TIMEOUT_MS) return;
    // The phone has closed the last sockets itself, which says nothing of the server.
    this.#attempts = 0;
    this.#reconnect();
    clearTimeout(this.#patience);
    this.#patience = setTimeout(() => this.#makeUpForMissedEvents(), TIMEOUT_MS);
  }

  #subscribe(operation: ApolloLink.Operation, observer: Subscription["observer"]) {
    const { operationName, query, variables } = operation;
    const { catchUp } = operation.getContext();
    const payload = { operationName, query: print(query), variables };
    const subscription: Subscription = { catchUp, observer, payload };
    this.#subscriptions.add(subscription);
    if (this.#isReady) this.#start(subscription);
    if (!this.#stopFollowingNetwork) {
      this.#connect();
      this.#stopFollowingNetwork = subscribeToNetwork((isOnline) => {
        if (isOnline && this.#wasOffline) {
          // Right after the return an attempt may still fail. The next one needn't wait as if the server were gone.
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
    clearTimeout(this.#refusalTimer);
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
    // Not sooner: a server that falls over again and again would be asked for everything every few seconds.
    if (this.#isReady && Date.now() - this.#readyTime > MINUTE) this.#attempts = 0;
    const pause = getReconnectDelay(this.#isReady, this.#attempts++);
    this.#drop();
    this.#timer = setTimeout(() => this.#reconnect(), pause);
  }

  #expectMessage(): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => this.#retry(), MAX_SILENCE);
  }

  #send(message: object): void {
    this.#socket?.send(JSON.stringify(message));
  }

  #read(message: Message): void {
    switch (message.type) {
      case "connection_ack":
        this.#listen();
        break;
      case "connection_error":
        this.#retry();
        break;
      case "ka":
        this.#expectMessage();
        break;
      case "data":
        this.#find(message.id)?.observer.next(message.payload);
        break;
      case "complete":
      case "error":
        this.#refuse(message.id);
    }
  }

  #find(id: string): Subscription | undefined {
    return [...this.#subscriptions].find((subscription) => subscription.id === id);
  }

  #listen(): void {
    clearTimeout(this.#timer);
    this.#isReady = true;
    this.#readyTime = Date.now();
    this.#wasOffline = false;
    this.#startLate([...this.#subscriptions]);
  }

  #start(subscription: Subscription): void {
    subscription.id = String(++this.#lastId);
    this.#send({ id: subscription.id, type: "start", payload: subscription.payload });
  }

  #startLate(subscriptions: Subscription[]): void {
    this.#refusalTimer = setTimeout(() => this.#refusals.clear(), MINUTE);
    for (const subscription of subscriptions) this.#start(subscription);
    if (this.#mayHaveMissedEvents) this.#makeUpForMissedEvents();
    // Several subscriptions may keep the same list current.
    else this.#options.onLateStart(new Set(subscriptions.flatMap(({ catchUp }) => catchUp ?? [])));
  }

  #listRefused(): Subscription[] {
    return [...this.#subscriptions].filter(({ id }) => id === undefined);
  }

  #countRefusals({ payload }: Subscription): number {
    return this.#refusals.get(payload.query) ?? 0;
  }

  /**
   * Some may be refused for good, such as those of a guest. So the pauses get longer, but one that is refused for the first
   * time doesn't wait for the others: they are started again with it.
   */
  #refuse(id: string): void {
    const refused = this.#find(id);
    // Its page may have closed, and "complete" may follow "error".
    if (!refused) return;
    const refusals = this.#countRefusals(refused);
    const isPlanned = this.#listRefused().some((other) => this.#countRefusals(other) <= refusals);
    refused.id = undefined;
    if (isPlanned) return;
    clearTimeout(this.#refusalTimer);
    this.#refusalTimer = setTimeout(() => this.#startRefused(), getJitteredDelay(refusals, 5 * MINUTE));
  }

  #startRefused(): void {
    const refused = this.#listRefused();
    // Whatever isn't among them has been accepted since the last time.
    this.#refusals = new Map(refused.map((each) => [each.payload.query, this.#countRefusals(each) + 1]));
    this.#startLate(refused);
  }

  #makeUpForMissedEvents(): void {
    clearTimeout(this.#patience);
    this.#lastMakingUp = Date.now();
    this.#mayHaveMissedEvents = false;
    this.#options.onMissedEvents();
  }
}
