import { createClient, type JsonMap, type SegmentClient } from "@segment/analytics-react-native";
import type { AnalyticsClient } from "./types";

export type { AnalyticsClient } from "./types";

let client: SegmentClient | undefined;

/** Route parameters, for one, may hold functions. */
const toJson = (properties: object = {}): JsonMap => JSON.parse(JSON.stringify(properties));

export const analyticsClient: AnalyticsClient = {
  setup: (writeKey) => {
    if (writeKey) client ??= createClient({ writeKey, trackAppLifecycleEvents: true });
  },
  track: async (event, properties) => client?.track(event, toJson(properties)),
  screen: async (name, properties) => client?.screen(name, toJson(properties)),
  identify: async (userId, traits) => client?.identify(userId, toJson(traits)),
  reset: async () => client?.reset(),
};
