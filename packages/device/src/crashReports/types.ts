export type CrashReportsService = {
  /** Starts to report every crash and uncaught error. Without a `SENTRY_DSN`, nothing is ever reported. */
  start: () => void;
  isEnabled: () => Promise<boolean>;
  /** Reports an unexpected error that the caller has caught. */
  report: (error: unknown) => void;
};
