import Constants from "expo-constants";
import { settings } from "../settings";
import { recordCall } from "../simulator";
import type { CrashReportsService } from "./types";

const isReporting = settings.SENTRY_DSN !== "";

let library: Promise<typeof import("@sentry/browser")> | undefined;

/**
 * Loads the crash reporting library. The library is large, so the page loads it only when the first error
 * occurs.
 */
const loadSentry = () => {
  library ??= import("@sentry/browser").then((sentry) => {
    const release = Constants.expoConfig?.version;
    sentry.init({ dsn: settings.SENTRY_DSN, environment: settings.ENV, release });
    return sentry;
  });
  return library;
};

const report = (error: unknown): void => {
  recordCall("crashReports", "report", error);
  if (!isReporting) return;
  loadSentry().then(
    // The library's own listeners may have reported this error already. But the library sends each error only
    // once.
    (sentry) => sentry.captureException(error),
    // The library can't be loaded without a network. Handle this error here. Otherwise, it would be reported
    // as well, and cause an endless loop.
    () => {
      library = undefined;
    },
  );
};

export const crashReports: CrashReportsService = {
  start: () => {
    if (!isReporting) return;
    window.addEventListener("error", ({ error }) => report(error));
    window.addEventListener("unhandledrejection", ({ reason }) => report(reason));
  },
  isEnabled: async () => isReporting,
  report,
};
