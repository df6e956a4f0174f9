/** Events are sent in the background. Errors go to the crash reports, so callers neither wait nor handle them. */
export type AnalyticsClient = {
  /** Before it, and without a key, nothing is sent. */
  setup: (writeKey: string) => void;
  /** Of the properties, only what JSON can hold is sent. */
  track: (event: string, properties?: object) => void;
  screen: (name: string, properties?: object) => void;
  identify: (userId: string, traits?: object) => void;
  /** Forgets the identified user. */
  reset: () => void;
};
