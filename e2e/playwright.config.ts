import { defineConfig } from "@playwright/test";
import { findChromium } from "../scripts/chromium.ts";
import { getFreePort } from "../scripts/getFreePort.ts";

// Each worker process loads this file again. It then takes the port from its environment, where the first process has set it.
process.env.E2E_PORT ??= String(await getFreePort());
const port = Number(process.env.E2E_PORT);

/** The app fills the window, as on a phone. It runs as the Android app unless a journey chooses another platform. */
export default defineConfig({
  testDir: "journeys",
  globalSetup: "../scripts/chromium.ts",
  fullyParallel: true,
  // A journey would take a user a minute at most. On a busy machine, the browser needs as long.
  timeout: 60_000,
  // On a busy machine, two pages that start at the same time take more than ten seconds.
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
    // This is a port and not a URL, because Playwright would request a URL through the terminal's proxy.
    port,
    timeout: 180_000,
  },
});
