export type CrashReportsService = {
  /**
   * Starts to report every crash and uncaught error. A build without a `SENTRY_DSN` never reports anything.
   */
  start: () => void;
  isEnabled: () => Promise<boolean>;
  /** Reports an unexpected error that the caller has caught. */
  report: (error: unknown) => void;
};
