export type CrashReportsService = {
  /** Reports from now on every crash and uncaught error. Without a SENTRY_DSN nothing is ever reported. */
  start: () => void;
  isEnabled: () => Promise<boolean>;
  /** For an error that was caught but that nobody expected. */
  report: (error: unknown) => void;
};
