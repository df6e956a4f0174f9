import Constants from "expo-constants";
import { settings } from "../settings";
import { recordCall } from "../simulator";
import type { CrashReportsService } from "./types";

const isReporting = settings.SENTRY_DSN !== "";

let library: Promise<typeof import("@sentry/browser")> | undefined;

/** Loads the error reporting library. As it is large, a page loads it only with its first error. */
const loadLibrary = () => {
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
  loadLibrary().then(
    // The library sends each error only once, even if its own listeners have already caught it.
    (sentry) => sentry.captureException(error),
    // Without a network, the library can't be loaded. If this error weren't caught, it would be reported too, and cause an
    // endless loop.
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
