import { type Browser, chromium, type Page } from "@playwright/test";
import { type BackendControl, connectToBackend } from "../../sandbox/src/control.ts";
import { startSandbox } from "../../sandbox/src/index.ts";
import { findChromium } from "../../scripts/chromium.ts";
import { buildWeb, webRoot } from "../../scripts/web.ts";
import { openAppAs } from "../journeys/support.ts";
import { getMedian } from "./getMedian.ts";
import { reportMeasurement } from "./reportMeasurement.ts";

const RUNS = 7;
const CPU_SLOWDOWN = 4;
/** The ratio is usually between 1.2 and 1.5, and about 2.2 if the code of the pages isn't preloaded. */
const MAX_RATIO = 1.8;
/** How long the user looks at a page before the next press. */
const READING_MS = 1000;

/** The buttons on the settings page, each with a text of the page that it opens. */
const pages = {
  "View my profile": "Edit Profile",
  "Find Friends": "Add Friends",
  "Manage Subscription": "Manage Subscription",
  "Privacy Settings": "Privacy Settings",
  Theme: "Theme Settings",
  "Contact Us": "Contact Us",
};

/**
 * Presses a button. Returns the time until the text of the new page appears, in milliseconds. The current page may
 * contain the same text, so its occurrences are counted.
 */
const measurePress = async (page: Page, button: string, newText: string): Promise<number> => {
  await page.evaluate((text) => {
    const countText = () => document.evaluate(`count(//*[text()="${text}"])`, document).numberValue;
    const countBefore = countText();
    performance.clearMarks();
    window.addEventListener("click", () => performance.mark("press"), { capture: true, once: true });
    const observer = new MutationObserver(() => {
      if (countText() <= countBefore) return;
      observer.disconnect();
      performance.mark("text");
    });
    observer.observe(document, { characterData: true, childList: true, subtree: true });
  }, newText);
  await page.getByRole("button", { name: button }).click();
  await page.waitForFunction(() => performance.getEntriesByName("text").length > 0);
  return page.evaluate(() => performance.measure("page", "press", "text").duration);
};

/** Opens each page twice. Returns the times of the first and of the second visits. */
const measureVisits = async (browser: Browser, backend: BackendControl) => {
  const context = await browser.newContext({
    baseURL: backend.apiUrl,
    hasTouch: true,
    viewport: { width: 390, height: 844 },
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: CPU_SLOWDOWN });
  await openAppAs(page, backend, "member", "/settings");
  await page.waitForLoadState("networkidle");
  const openAllPages = async () => {
    const times: number[] = [];
    for (const [button, text] of Object.entries(pages)) {
      await page.waitForTimeout(READING_MS);
      times.push(await measurePress(page, button, text));
      await page.waitForTimeout(READING_MS);
      await page.goBack();
    }
    return times;
  };
  const visits = { first: await openAllPages(), second: await openAllPages() };
  await context.close();
  return visits;
};

/** Returns the median time of each page, added up. */
const addMedians = (runs: number[][]): number =>
  Object.keys(pages).reduce((sum, _, index) => sum + getMedian(runs.map((times) => times[index] ?? 0)), 0);

/** Compares how long pages take to appear when they open for the first and for the second time. */
export const benchPages = async (): Promise<void> => {
  if (!(await buildWeb())) throw new Error("The app's page couldn't be built");
  const { url, close } = await startSandbox({ webRoot });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const runs: { first: number[]; second: number[] }[] = [];
  for (let count = 0; count < RUNS; count += 1) {
    runs.push(await measureVisits(browser, connectToBackend(url)));
  }
  await browser.close();
  await close();
  const first = addMedians(runs.map((visits) => visits.first));
  const second = addMedians(runs.map((visits) => visits.second));
  const times = `${Math.round(first)} ms, second visits ${Math.round(second)} ms`;
  reportMeasurement(`First visits of six pages: ${times}, ratio`, first / second, MAX_RATIO);
};
