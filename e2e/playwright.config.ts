import { defineConfig } from "@playwright/test";
import { findChromium } from "../scripts/chromium.ts";
import { getFreePort } from "../scripts/getFreePort.ts";

// Playwright's worker processes load this file, too. They have to use the same port as the first process, which has stored the
// port in the environment.
process.env.E2E_PORT ??= String(await getFreePort());
const port = Number(process.env.E2E_PORT);

/** The app fills the window, as on a phone. It runs as the Android app unless a journey chooses another platform. */
export default defineConfig({
  testDir: "journeys",
  globalSetup: "../scripts/chromium.ts",
  fullyParallel: true,
  // A user would finish any journey within a minute. On a busy machine, the browser may need that long, too.
  timeout: 60_000,
  // More than ten seconds, because two pages that start at the same time can take that long on a busy machine.
  expect: { timeout: 20_000 },
  forbidOnly: Boolean(process.env.CI),
  reporter: "list",
  outputDir: "test-results",
  use: {
    baseURL: `http://127.0.0.1:${port}`,
    hasTouch: true,
    launchOptions: { executablePath: findChromium() },
    screenshot: "only-on-failure",
    trace: "retain-on-failure",
    viewport: { width: 390, height: 844 },
  },
  webServer: {
    command: "node ../scripts/start.ts",
    env: { HOST: "", PORT: String(port) },
    // Playwright waits until this port responds. A URL wouldn't work here, because Playwright would request it through the
    // terminal's proxy.
    port,
    timeout: 180_000,
  },
});
