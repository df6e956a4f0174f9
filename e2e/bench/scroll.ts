import { type Browser, chromium, type Page } from "@playwright/test";
import { startSandbox } from "../../sandbox/src/index.ts";
import { findChromium } from "../../scripts/chromium.ts";
import { buildWeb, webRoot } from "../../scripts/web.ts";
import { report } from "./report.ts";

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
      list.scrollTop += 80;
      framesAtEnd = list.scrollTop === before ? framesAtEnd + 1 : 0;
      const now = await new Promise<number>(requestAnimationFrame);
      longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  });

type List = {
  name: string;
  path: string;
  /** How much larger than usual the marketplace is. */
  scale: number;
  /** Brings all rows of the list to the page. */
  load?: (page: Page) => Promise<void>;
};

/** The button is gone with the last page; while a page is on its way it does nothing. */
const loadTomorrow = async (page: Page): Promise<void> => {
  await page.getByRole("tab", { name: /^Tomorrow/ }).tap();
  await page.getByRole("button", { name: "Show More" }).waitFor();
  await page.waitForFunction(() => {
    const buttons = [...document.querySelectorAll<HTMLElement>("[role=button]")];
    const more = buttons.find(({ textContent }) => textContent === "Show More");
    more?.click();
    return !more;
  });
};

const lists: List[] = [
  { name: "Explore", path: "/", scale: 1 },
  { name: "A search of 1,000 classes", path: "/events", scale: 13, load: loadTomorrow },
];

const measure = async (browser: Browser, address: string, load: List["load"]): Promise<number> => {
  const context = await browser.newContext({ hasTouch: true, viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await page.goto(address);
  await page.getByRole("heading").first().waitFor();
  // The start has a measurement of its own.
  await page.waitForLoadState("networkidle");
  await load?.(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWER });
  const longest = await scrollToEnd(page);
  await context.close();
  return longest;
};

/** The longest frame while a list is scrolled from top to bottom; the best run counts. */
export const benchScroll = async (): Promise<void> => {
  if (!(await buildWeb())) throw new Error("The page can't be built");
  const browser = await chromium.launch({ executablePath: findChromium() });
  for (const { load, name, path, scale } of lists) {
    const { address, close } = await startSandbox({ scale, webRoot });
    const frames: number[] = [];
    for (let count = 0; count < RUNS; count += 1) {
      frames.push(await measure(browser, `${address}${path}`, load));
    }
    await close();
    report(`${name}, scrolled: longest frame in ms`, Math.min(...frames), 100);
  }
  await browser.close();
};
