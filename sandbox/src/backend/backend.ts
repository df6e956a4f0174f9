import { createTables, scheduledJobs, seeds } from "../areas/index.ts";
import { createEvents, type Events } from "./events.ts";
import { createRandom } from "./random.ts";
import { createSeedContext } from "./seedContext.ts";

export type Tables = ReturnType<typeof createTables>;

/** A request that the app sent, as the tests read it. */
type RecordedRequest = {
  /** The operation's name, or method and path of a REST call */
  name: string | null;
  /** The root fields of a GraphQL operation */
  fields: string[];
  /** The variables, or the body of a REST call */
  variables: unknown;
  viewerId: number | null;
  headers: Record<string, string>;
};

const maxRequests = 2000;

/** One marketplace with its people, its clock and its listeners. Backends know nothing of each other. */
export const createBackend = (name: string, { scale = 1 }: { scale?: number } = {}) => {
  const db = createTables();
  const events = createEvents();
  const rejections = new Map<string, string[]>();
  const requests: RecordedRequest[] = [];
  const photos = new Map<string, Buffer>();
  let secondsAhead = 0;

  const now = () => Math.floor(Date.now() / 1000) + secondsAhead;
  for (const [area, seed] of Object.entries(seeds)) {
    seed(createSeedContext({ db, now: now(), random: createRandom(area), scale }));
  }
  let lastTick = now();

  const backend = {
    name,
    db,
    requests,
    photos,

    /** Unix seconds on this backend's own clock. */
    now,

    /** Does what is due since the last call. */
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
      events.publish(event, payload);
    },
    subscribe: events.subscribe,

    /** Lets the next call of a root field, or of a REST endpoint such as "POST /register", fail with the text. */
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
