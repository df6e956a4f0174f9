/**
 * Client of the analytics service. It sends events in the background and reports its own errors, so callers
 * don't have to handle them.
 */
export type AnalyticsClient = {
  /** Sets the key of the analytics service. Without a key, nothing is sent. */
  setup: (writeKey: string) => void;
  /** Sends an event. Properties that JSON can't represent are left out. */
  track: (event: string, properties?: object) => void;
  screen: (name: string, properties?: object) => void;
  identify: (userId: string, traits?: object) => void;
  /** Clears the identified user, so that later events aren't assigned to them. */
  reset: () => void;
};
