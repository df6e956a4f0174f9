import { settings } from "../settings";
import { startUpSettings } from "../settings/startUp";
import { getSimulatedPhone } from "../simulator";
import type { CrashReportsService } from "./types";

export type { CrashReportsService } from "./types";

const isReporting = settings.SENTRY_DSN !== "";

let library: Promise<typeof import("@sentry/browser")> | undefined;

/** It is large, so a page loads it with its first error. */
const loadLibrary = () => {
  library ??= import("@sentry/browser").then((sentry) => {
    sentry.init({ dsn: settings.SENTRY_DSN, environment: settings.ENV });
    return sentry;
  });
  return library;
};

const report = async (error: unknown): Promise<void> => {
  if (startUpSettings.isPhoneSimulated) {
    (await getSimulatedPhone("Crash reports")).record("crashReports", "report", error);
  }
  // The library sends an error once, also when it has heard of it by itself.
  if (isReporting) (await loadLibrary()).captureException(error);
};

export const crashReports: CrashReportsService = {
  start: () => {
    if (!isReporting) return;
    window.addEventListener("error", ({ error }) => void report(error));
    window.addEventListener("unhandledrejection", ({ reason }) => void report(reason));
  },
  isEnabled: async () => isReporting,
  report: (error) => void report(error),
};
