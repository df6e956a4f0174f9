import { type Browser, chromium, type Page } from "@playwright/test";
import { type DemoAccount, getDemoUserId } from "../../sandbox/src/areas/accounts/demoAccounts.ts";
import { connectToBackend } from "../../sandbox/src/control.ts";
import { startSandbox } from "../../sandbox/src/index.ts";
import { createClient } from "../../sandbox/src/testClient.ts";
import { findChromium } from "../../scripts/chromium.ts";
import { buildWeb, webRoot } from "../../scripts/web.ts";
import { openAppAs } from "../journeys/support.ts";
import { buildPage } from "./buildPage.ts";
import type { PlainListName } from "./plainLists/index.tsx";
import { reportMeasurement } from "./reportMeasurement.ts";

const RUNS = 5;
const CPU_SLOWDOWN = 4;
const PRELOADING_MS = 3000;
/** The longest frame of a list may last this many times as long as that of a plain list. */
const MAX_RATIO = 2;
/** Frames up to this duration are always fast enough, even if the plain list is faster. */
const SMOOTH_MS = 67;

/** Scrolls the page's longest list to its end. Returns the duration of the longest frame, in milliseconds. */
const measureScrollToEnd = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const [list] = [...document.querySelectorAll("div")]
      .filter((element) => getComputedStyle(element).overflowY === "auto")
      .sort((first, second) => second.scrollHeight - first.scrollHeight);
    if (!list) throw new Error("The page has no list that scrolls");
    let longest = 0;
    // Stay at the end for 60 frames, because more rows may still load.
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

type MeasuredList = {
  name: string;
  path: string;
  /** The list in `plainLists` with which this list is compared. */
  plain: PlainListName;
  /** The user who opens the list. By default, a guest opens it. */
  account?: DemoAccount;
  /** Creates the data that the list shows. */
  prepare?: (apiUrl: string) => Promise<void>;
  /** The amount of data in the sandbox, as a multiple of the default. */
  scale: number;
  /** Prepares the page before the scrolling is measured, for example by loading all rows of the list. */
  load?: (page: Page) => Promise<void>;
};

/** Presses "Show More" until all rows have loaded. The button ignores presses while rows are loading. */
const loadAllPages = async (page: Page): Promise<void> => {
  await page.getByRole("button", { name: "Show More" }).waitFor();
  await page.waitForFunction(() => {
    const buttons = [...document.querySelectorAll<HTMLElement>("[role=button]")];
    const more = buttons.find(({ textContent }) => textContent === "Show More");
    more?.click();
    return !more;
  });
};

const loadTomorrowsClasses = async (page: Page): Promise<void> => {
  await page.getByRole("tab", { name: /^Tomorrow/ }).tap();
  await loadAllPages(page);
};

/** Opens the public feed, which is long enough to measure how smoothly it scrolls. */
const openPublicFeed = async (page: Page): Promise<void> => {
  await page.getByRole("tab", { name: "Feed" }).tap();
  await page.getByRole("tab", { name: "Public" }).tap();
  await page.getByRole("button", { name: "High Five" }).first().waitFor();
  await page.waitForLoadState("networkidle");
};

/** Creates a long thread of messages that the member has read. Unread messages would all load at once. */
const createLongThread = async (apiUrl: string): Promise<void> => {
  const backend = connectToBackend(apiUrl);
  const { execute } = createClient(apiUrl, (await backend.signIn("instructor")).authToken);
  const ids: number[] = [];
  for (let count = 0; count < 1000; count += 1) {
    const message = "We have a few, but your own is nicer. ".repeat((count % 4) + 1);
    const { sendDirectMessage } = await execute<{ sendDirectMessage: { id: number } }>(
      "mutation ($input: SendDirectMessageInput!) { sendDirectMessage(input: $input) { id } }",
      { input: { message, userId: getDemoUserId("member") } },
    );
    ids.push(sendDirectMessage.id);
  }
  const member = createClient(apiUrl, (await backend.signIn("member")).authToken);
  await member.execute(
    "mutation ($input: MarkDirectMessagesAsSeenInput!) { markDirectMessagesAsSeen(input: $input) { id } }",
    { input: { ids } },
  );
};

const lists: MeasuredList[] = [
  { name: "Explore", path: "/", plain: "explore", scale: 1 },
  {
    name: "A search of 1,000 classes",
    path: "/events",
    plain: "search",
    scale: 13,
    load: loadTomorrowsClasses,
  },
  {
    name: "A feed of 50 entries",
    path: "/",
    plain: "feed",
    scale: 1,
    account: "member",
    load: openPublicFeed,
  },
  {
    name: "A thread of 1,000 messages",
    path: `/users/${getDemoUserId("instructor")}/dm`,
    plain: "thread",
    scale: 1,
    account: "member",
    prepare: createLongThread,
    load: loadAllPages,
  },
];

const openList = async (
  page: Page,
  baseURL: string,
  { account, load, path }: MeasuredList,
): Promise<void> => {
  if (account) await openAppAs(page, connectToBackend(baseURL), account, path);
  else await page.goto(path);
  await page.getByRole("heading").first().waitFor();
  // Wait until the app has started, because its start would slow down the scrolling.
  await page.waitForLoadState("networkidle");
  await load?.(page);
};

const measureScrolling = async (
  browser: Browser,
  baseURL: string,
  open: (page: Page) => Promise<unknown>,
): Promise<number> => {
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ baseURL, hasTouch: true, viewport });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await open(page);
  // Wait until the app has preloaded the code of the list's links, because that would slow down the scrolling.
  await page.waitForTimeout(PRELOADING_MS);
  await session.send("Emulation.setCPUThrottlingRate", { rate: CPU_SLOWDOWN });
  const longest = await measureScrollToEnd(page);
  await context.close();
  return longest;
};

/**
 * Measures the longest frame while a list scrolls, and compares it with a plain list. The lists take turns,
 * so that a busy machine slows down both. Only the best run of each list counts.
 */
export const benchScroll = async (): Promise<void> => {
  const plainRoot = await buildPage("plainLists");
  if (!(await buildWeb())) throw new Error("The app's page couldn't be built");
  const browser = await chromium.launch({ executablePath: findChromium() });
  const plainPage = await startSandbox({ webRoot: plainRoot });
  for (const list of lists) {
    const { url, close } = await startSandbox({ scale: list.scale, webRoot });
    await list.prepare?.(url);
    const frames: number[] = [];
    const plainFrames: number[] = [];
    for (let count = 0; count < RUNS; count += 1) {
      frames.push(await measureScrolling(browser, url, (page) => openList(page, url, list)));
      plainFrames.push(
        await measureScrolling(browser, plainPage.url, (page) =>
          page.goto(`/?list=${list.plain}`, { waitUntil: "networkidle" }),
        ),
      );
    }
    await close();
    const plain = Math.min(...plainFrames);
    reportMeasurement(
      `${list.name}, longest frame while it scrolls (plain list: ${Math.round(plain)}), in ms:`,
      Math.min(...frames),
      Math.max(SMOOTH_MS, Math.round(MAX_RATIO * plain)),
    );
  }
  await plainPage.close();
  await browser.close();
};
