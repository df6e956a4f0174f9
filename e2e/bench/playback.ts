import { type Browser, chromium } from "@playwright/test";
import { getDemoUserId } from "../../sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, connectToBackend } from "../../sandbox/src/control.ts";
import { startSandbox } from "../../sandbox/src/index.ts";
import { createClient } from "../../sandbox/src/testClient.ts";
import { findChromium } from "../../scripts/chromium.ts";
import { buildWeb, webRoot } from "../../scripts/web.ts";
import { openAppAs } from "../journeys/support.ts";
import { reportMeasurement } from "./reportMeasurement.ts";

const RUNS = 5;
const CPU_SLOWDOWN = 4;
/** How long the video plays during the measurement. The player's controls fade out within this time. */
const WATCHED_MS = 10_000;

/** Returns the id of the class with the longest recording. The member subscribes to its instructor. */
const findLongestRecording = async (backend: BackendControl): Promise<number> => {
  const { execute } = createClient(backend.apiUrl);
  const { classesFeed } = await execute<{ classesFeed: { classes: { id: number; videos: object[] }[] } }>(
    `query ($instructorId: Int) {
      classesFeed(input: { instructorId: $instructorId, isOver: true, isVideo: true, first: 50 }) {
        classes { id videos { id } }
      }
    }`,
    { instructorId: getDemoUserId("instructor") },
  );
  const [longest] = classesFeed.classes.toSorted((a, b) => b.videos.length - a.videos.length);
  if (!longest) throw new Error("The instructor has no recordings");
  return longest.id;
};

/**
 * Returns the duration of the longest frame during the playback, in milliseconds. The browser only reports
 * frames above 50 ms.
 */
const measurePlayback = async (
  browser: Browser,
  backend: BackendControl,
  classId: number,
): Promise<number> => {
  const context = await browser.newContext({
    baseURL: backend.apiUrl,
    hasTouch: true,
    viewport: { width: 390, height: 844 },
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await openAppAs(page, backend, "member", `/events/${classId}`);
  await page.waitForFunction(() => (document.querySelector("video")?.currentTime ?? 0) > 0);
  await page.waitForLoadState("networkidle");
  await session.send("Emulation.setCPUThrottlingRate", { rate: CPU_SLOWDOWN });
  const longest = await page.evaluate(async (time) => {
    const frames: number[] = [];
    const observer = new PerformanceObserver((list) => {
      frames.push(...list.getEntries().map(({ duration }) => duration));
    });
    observer.observe({ type: "long-animation-frame" });
    await new Promise((resolve) => setTimeout(resolve, time));
    return Math.max(0, ...frames);
  }, WATCHED_MS);
  await context.close();
  return longest;
};

/** Measures the longest frame while a recording plays. Only the best of several runs counts. */
export const benchPlayback = async (): Promise<void> => {
  if (!(await buildWeb())) throw new Error("The app's page couldn't be built");
  const browser = await chromium.launch({ executablePath: findChromium() });
  const { url, close } = await startSandbox({ webRoot });
  const backend = connectToBackend(url);
  const classId = await findLongestRecording(backend);
  const frames: number[] = [];
  for (let count = 0; count < RUNS; count += 1) frames.push(await measurePlayback(browser, backend, classId));
  await browser.close();
  await close();
  reportMeasurement("A recording, longest frame while it plays, in ms:", Math.min(...frames), 100);
};
