import { createClient, type JsonMap, type SegmentClient } from "@segment/analytics-react-native";
import { crashReports } from "../crashReports";
import type { AnalyticsClient } from "./types";

export type { AnalyticsClient } from "./types";

/**
 * Maximum number of events that wait to be sent. Where trackers are blocked, the library keeps all events, and
 * each new one takes longer to store.
 */
const MAX_PENDING_EVENTS = 300;

let client: SegmentClient | undefined;

/** Removes values that JSON can't represent, such as functions in route parameters. */
const toJson = (properties: object = {}): JsonMap => JSON.parse(JSON.stringify(properties));

const runInBackground = (send: () => Promise<void>): void => {
  send().catch(crashReports.report);
};

export const analyticsClient: AnalyticsClient = {
  setup: (writeKey) =>
    runInBackground(async () => {
      if (writeKey) client ??= createClient({ writeKey, trackAppLifecycleEvents: true });
    }),
  track: (event, properties) => runInBackground(async () => client?.track(event, toJson(properties))),
  screen: (name, properties) =>
    runInBackground(async () => {
      await client?.screen(name, toJson(properties));
      if (client && (await client.pendingEvents()) > MAX_PENDING_EVENTS) client.clear();
    }),
  identify: (userId, traits) => runInBackground(async () => client?.identify(userId, toJson(traits))),
  reset: () => runInBackground(async () => client?.reset()),
};
