export type AnalyticsClient = {
  /** Before it, and without a key, nothing is sent. */
  setup: (writeKey: string) => void;
  /** Of the properties, only what JSON can hold is sent. */
  track: (event: string, properties?: object) => Promise<void>;
  screen: (name: string, properties?: object) => Promise<void>;
  identify: (userId: string, traits?: object) => Promise<void>;
  /** Forgets the identified user. */
  reset: () => Promise<void>;
};
