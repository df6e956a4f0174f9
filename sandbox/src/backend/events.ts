import type { ResolversParentTypes, Subscription, SubscriptionResolvers } from "../schema.generated.ts";
import type { Context } from "./context.ts";

type RowOf<Value> = Value extends (infer Item)[]
  ? RowOf<Item>[]
  : Value extends { __typename?: infer Type extends keyof ResolversParentTypes }
    ? ResolversParentTypes[Type]
    : never;

/** The payload of each event. Events have the same names as the fields of the GraphQL type `Subscription`. */
export type Events = {
  [Name in Exclude<keyof Subscription, "__typename">]: RowOf<NonNullable<Subscription[Name]>>;
};

type ArgumentsOf<Resolver> = Resolver extends {
  resolve: (source: never, args: infer Arguments, ...rest: never[]) => unknown;
}
  ? Arguments
  : never;

/** Functions that decide whether a subscriber gets an event. `context` belongs to this subscriber. */
export type SubscriptionFilters = {
  [Name in keyof Events]?: (
    payload: Readonly<Events[Name]>,
    args: ArgumentsOf<NonNullable<SubscriptionResolvers[Name]>>,
    context: Context,
  ) => boolean;
};

type Listener = { name: string; receive: (payload: unknown) => void };

export const createEventBus = () => {
  const listeners = new Set<Listener>();
  return {
    publish(name: string, payload: unknown) {
      for (const listener of listeners) if (listener.name === name) listener.receive(payload);
    },

    /**
     * Returns an iterator over the events with this name that `isAccepted` accepts. It waits for further
     * events until the reader stops it.
     */
    subscribe(name: string, isAccepted: (payload: unknown) => boolean): AsyncIterableIterator<unknown> {
      const payloads: unknown[] = [];
      const pendingReads: ((result: IteratorResult<unknown>) => void)[] = [];
      const listener: Listener = {
        name,
        receive(payload) {
          if (!isAccepted(payload)) return;
          const resolveRead = pendingReads.shift();
          if (resolveRead) resolveRead({ value: payload, done: false });
          else payloads.push(payload);
        },
      };
      listeners.add(listener);
      return {
        [Symbol.asyncIterator]() {
          return this;
        },
        next: () =>
          new Promise((resolve) => {
            if (payloads.length > 0) resolve({ value: payloads.shift(), done: false });
            else if (listeners.has(listener)) pendingReads.push(resolve);
            else resolve({ value: undefined, done: true });
          }),
        async return() {
          listeners.delete(listener);
          for (const resolveRead of pendingReads.splice(0)) resolveRead({ value: undefined, done: true });
          return { value: undefined, done: true };
        },
      };
    },
  };
};
