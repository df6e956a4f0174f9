import { waitForIdle } from "../idle";

/** Loads the code of a screen or a modal. */
type Preload = () => Promise<void>;

/** The time that a page gets to load its data before the code of its links is preloaded. */
const DELAY_MS = 1000;

const added = new Set<Preload>();
const waiting: Preload[] = [];

/** The time at which the latest link was added, as returned by `performance.now()`. */
let latestTime = 0;

/** Whether `preloadWaiting` is running. Also true before `startPreloading`, so that nothing loads until then. */
let isBusy = true;

const preloadWaiting = async (): Promise<void> => {
  isBusy = true;
  while (waiting.length > 0) {
    const delay = latestTime + DELAY_MS - performance.now();
    if (delay > 0) await new Promise((resolve) => setTimeout(resolve, delay));
    else {
      await waitForIdle();
      // The latest links come first, because they belong to the page that is open now.
      await waiting.pop()?.();
    }
  }
  isBusy = false;
};

/** Call this once the navigator is ready, because preloading would slow down the start of the app. */
export const startPreloading = (): void => void preloadWaiting();

/**
 * Preloads the code of a screen or a modal that the user can open from the current page. This happens while the
 * app is idle, one after the other, so that the page stays fast.
 */
export const preloadWhenIdle = (preload: Preload): void => {
  if (added.has(preload)) return;
  added.add(preload);
  waiting.push(preload);
  latestTime = performance.now();
  if (!isBusy) void preloadWaiting();
};
