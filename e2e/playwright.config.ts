import { defineConfig } from "@playwright/test";
import { findChromium } from "../scripts/chromium.ts";
import { getFreePort } from "../scripts/getFreePort.ts";

// Each worker reads this file again, and finds the run's port in its environment.
process.env.E2E_PORT ??= String(await getFreePort());
const port = Number(process.env.E2E_PORT);

/** A phone's page: the app fills the window and runs as an Android phone unless a journey says otherwise. */
export default defineConfig({
  testDir: "journeys",
  globalSetup: "../scripts/chromium.ts",
  fullyParallel: true,
  // A journey is a minute of a person's time at most; on a busy machine it takes as long.
  timeout: 60_000,
  // There, two pages that start at once take more than ten seconds.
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
    // An address would be asked through a terminal's proxy.
    port,
    timeout: 180_000,
  },
});
