import { type Browser, chromium } from "@playwright/test";
import { startSandbox } from "../../sandbox/src/index.ts";
import { findChromium } from "../../scripts/chromium.ts";
import { buildWeb, webRoot } from "../../scripts/web.ts";
import { buildPage } from "./buildPage.ts";
import { getMedian } from "./getMedian.ts";
import { reportMeasurement } from "./reportMeasurement.ts";

const RUNS = 7;
const CPU_SLOWDOWN = 4;

type Start = { milliseconds: number; bytes: number };

/**
 * Opens the page with an empty browser cache. Returns the time until its first screen, and the size of its
 * scripts.
 */
const measureStart = async (browser: Browser, url: string): Promise<Start> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: CPU_SLOWDOWN });
  await session.send("Network.enable");
  const scripts = new Set<string>();
  let bytes = 0;
  session.on("Network.responseReceived", ({ requestId, type }) => {
    if (type === "Script") scripts.add(requestId);
  });
  session.on("Network.loadingFinished", ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await page.addInitScript(() => {
    // Turn off the sandbox's service worker for images. It isn't part of the app, and would load the page
    // twice.
    sessionStorage.setItem("hasNoImageWorker", "true");
    const observer = new MutationObserver(() => {
      if (!document.querySelector("[role=heading]")) return;
      observer.disconnect();
      performance.mark("first screen");
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  await page.goto(url);
  const mark = await page.waitForFunction(() => performance.getEntriesByName("first screen")[0]?.startTime);
  const milliseconds = Number(await mark.jsonValue());
  // Close the page now, so that the scripts of later screens aren't counted.
  await context.close();
  return { milliseconds, bytes };
};

/**
 * Measures the app's start time and script size, compared with an almost empty page that uses the same
 * libraries.
 */
export const benchStart = async (): Promise<void> => {
  const emptyRoot = await buildPage("emptyApp");
  if (!(await buildWeb())) throw new Error("The app's page couldn't be built");
  const [app, empty] = await Promise.all([startSandbox({ webRoot }), startSandbox({ webRoot: emptyRoot })]);
  const browser = await chromium.launch({ executablePath: findChromium() });
  const starts: { app: Start[]; empty: Start[] } = { app: [], empty: [] };
  for (let count = 0; count < RUNS; count += 1) {
    starts.app.push(await measureStart(browser, app.url));
    starts.empty.push(await measureStart(browser, empty.url));
  }
  await browser.close();
  await Promise.all([app.close(), empty.close()]);
  for (const [measured, limit] of [
    ["milliseconds", 1.25],
    ["bytes", 1.5],
  ] as const) {
    const appMedian = getMedian(starts.app.map((start) => start[measured]));
    const emptyPageMedian = getMedian(starts.empty.map((start) => start[measured]));
    const values = `${Math.round(appMedian)}, empty page ${Math.round(emptyPageMedian)}`;
    reportMeasurement(`First screen, ${measured}: ${values}, ratio`, appMedian / emptyPageMedian, limit);
  }
};
