import Constants from "expo-constants";
import { settings } from "../settings";
import { recordCall } from "../simulator";
import type { CrashReportsService } from "./types";

const isReporting = settings.SENTRY_DSN !== "";

let library: Promise<typeof import("@sentry/browser")> | undefined;

/** It is large, so a page loads it with its first error. */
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
    // The library sends an error once, also when it has heard of it by itself.
    (sentry) => sentry.captureException(error),
    // Without a network it can't be loaded. Left to itself, that error would be reported too, and so on without end.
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
