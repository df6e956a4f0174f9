import { defineConfig } from "@playwright/test";
import { findChromium } from "../scripts/chromium.ts";
import { getFreePort } from "../scripts/getFreePort.ts";

// All of Playwright's processes load this file, and have to use the same port. The first process stores the
// port in the environment.
process.env.E2E_PORT ??= String(await getFreePort());
const port = Number(process.env.E2E_PORT);

/**
 * The app fills the window, as on a phone. It runs as the Android app unless a test chooses another platform.
 */
export default defineConfig({
  testDir: "journeys",
  globalSetup: "../scripts/chromium.ts",
  fullyParallel: true,
  // These limits are generous, because tests take many times as long on a busy machine. Passing tests never wait
  // for them.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  forbidOnly: Boolean(process.env.CI),
  reporter: "list",
  outputDir: "test-results",
  use: {
    actionTimeout: 60_000,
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
    // Playwright waits until this port responds. Don't use a URL here, because Playwright would request it
    // through a proxy.
    port,
    // The command may first build the page.
    timeout: 900_000,
  },
});
