/**
 * Sends analytics events in the background. Errors are reported as crash reports, so callers needn't wait for the calls or handle
 * their errors.
 */
export type AnalyticsClient = {
  /** Sets the key of the analytics service. Nothing is sent before this call, or with an empty key. */
  setup: (writeKey: string) => void;
  /** Drops properties that JSON can't hold. */
  track: (event: string, properties?: object) => void;
  screen: (name: string, properties?: object) => void;
  identify: (userId: string, traits?: object) => void;
  /** Resets the identified user. */
  reset: () => void;
};
