import { crashReports } from "../crashReports";
import { startUpSettings } from "../settings/startUpSettings";
import { getSimulatedPhone } from "../simulator";
import type { WebEvent } from "./sendEvent";
import type { AnalyticsClient } from "./types";

export type { AnalyticsClient } from "./types";

let writeKey = "";

const sendOrRecordEvent = async (event: WebEvent): Promise<void> => {
  const { type, ...input } = event;
  if (startUpSettings.isPhoneSimulated) {
    (await getSimulatedPhone("Analytics")).record("analytics", type, input);
  } else if (writeKey) {
    // If this code can't be loaded, the event is lost.
    await import("./sendEvent").then(
      ({ sendEvent }) => sendEvent(writeKey, event),
      () => undefined,
    );
  }
};

const send = (event: WebEvent): void => {
  sendOrRecordEvent(event).catch(crashReports.report);
};

export const analyticsClient: AnalyticsClient = {
  setup: (key) => {
    writeKey = key;
  },
  track: (event, properties) => send({ type: "track", event, properties }),
  screen: (name, properties) => send({ type: "screen", name, properties }),
  identify: (userId, traits) => send({ type: "identify", userId, traits }),
  reset: () => send({ type: "reset" }),
};
