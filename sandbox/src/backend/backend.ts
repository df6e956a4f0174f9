import { createTables, scheduledJobs, seeds } from "../areas/index.ts";
import { createEventBus, type Events } from "./events.ts";
import { createRandom } from "./random.ts";
import { createSeedContext } from "./seedContext.ts";

export type Tables = ReturnType<typeof createTables>;

/** A request from the app, recorded for tests. */
type RecordedRequest = {
  /** The name of the operation, or the method and path of a REST request */
  name: string | null;
  /** The root fields of a GraphQL operation */
  fields: string[];
  /** The variables, or the body of a REST request */
  variables: unknown;
  viewerId: number | null;
  headers: Record<string, string>;
};

const maxRequests = 2000;

/** Creates a complete marketplace with its own data, clock and events. */
export const createBackend = (name: string, { scale = 1 }: { scale?: number } = {}) => {
  const db = createTables();
  const eventBus = createEventBus();
  const rejections = new Map<string, string[]>();
  const requests: RecordedRequest[] = [];
  const photos = new Map<string, Buffer>();
  let secondsAhead = 0;

  const now = () => Math.floor(Date.now() / 1000) + secondsAhead;
  const createdTime = now();
  for (const [area, seed] of Object.entries(seeds)) {
    seed(createSeedContext({ db, now: createdTime, random: createRandom(area), scale }));
  }
  let lastTick = createdTime;

  const backend = {
    name,
    db,
    requests,
    photos,

    /** Returns the time on this backend's own clock, in Unix seconds. */
    now,

    /** Runs the scheduled jobs for the time that has passed since their last run. */
    tick() {
      const span = { from: lastTick + 1, to: now() };
      if (span.to < span.from) return;
      lastTick = span.to;
      for (const job of scheduledJobs) job(backend, span);
    },

    moveClock(seconds: number) {
      secondsAhead += seconds;
      lastTick = Math.min(lastTick, now());
      backend.tick();
    },

    publish<Name extends keyof Events>(event: Name, payload: Readonly<Events[Name]>) {
      eventBus.publish(event, payload);
    },
    subscribe: eventBus.subscribe,

    /**
     * Makes the next request for `call` fail with the error message `text`. `call` is a top-level GraphQL
     * field, such as "reviewGym", or a REST endpoint, such as "POST /register".
     */
    rejectNext(call: string, text: string) {
      rejections.set(call, [...(rejections.get(call) ?? []), text]);
    },
    takeRejection: (call: string) => rejections.get(call)?.shift(),

    recordRequest(request: RecordedRequest) {
      requests.push(request);
      if (requests.length > maxRequests) requests.shift();
    },
  };
  return backend;
};

export type Backend = ReturnType<typeof createBackend>;
