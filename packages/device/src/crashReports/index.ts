import { captureException, init } from "@sentry/react-native";
import { settings } from "../settings";
import type { CrashReportsService } from "./types";

export const crashReports: CrashReportsService = {
  start: () => {
    if (settings.SENTRY_DSN) init({ dsn: settings.SENTRY_DSN, environment: settings.ENV });
  },
  isEnabled: async () => settings.SENTRY_DSN !== "",
  report: (error) => {
    captureException(error);
  },
};
