import { type Browser, chromium, type Page } from "@playwright/test";
import { startSandbox } from "../../sandbox/src/index.ts";
import { findChromium } from "../../scripts/chromium.ts";
import { buildWeb, webRoot } from "../../scripts/web.ts";

const RUNS = 5;
const SLOWER = 4;

/** Scrolls the page's longest list to its end, as fast as a finger does, and gives the longest frame. */
const scrollToEnd = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const [list] = [...document.querySelectorAll("div")]
      .filter((element) => getComputedStyle(element).overflowY === "auto")
      .sort((first, second) => second.scrollHeight - first.scrollHeight);
    if (!list) throw new Error("There is nothing to scroll");
    let longest = 0;
    // What is still loading may make the list longer.
    for (let framesAtEnd = 0, last = performance.now(); framesAtEnd < 60; ) {
      const before = list.scrollTop;
      list.scrollTop += 40;
      framesAtEnd = list.scrollTop === before ? framesAtEnd + 1 : 0;
      const now = await new Promise<number>(requestAnimationFrame);
      longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  });

const measure = async (browser: Browser, address: string): Promise<number> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await page.goto(address);
  await page.getByRole("heading").first().waitFor();
  // The start has a measurement of its own.
  await page.waitForLoadState("networkidle");
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWER });
  const longest = await scrollToEnd(page);
  await context.close();
  return longest;
};

/** The longest frame while the first screen is scrolled from top to bottom; the best run counts. */
export const benchScroll = async (): Promise<void> => {
  if (!(await buildWeb())) throw new Error("The page can't be built");
  const { address, close } = await startSandbox({ webRoot });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const frames: number[] = [];
  for (let count = 0; count < RUNS; count += 1) frames.push(await measure(browser, address));
  await browser.close();
  await close();
  console.log(`Explore, scrolled: longest frame ${Math.round(Math.min(...frames))} ms`);
};
