import { waitForIdle } from "../idle";

/** Loads the code of a screen or a modal. Resolves to whether this succeeded. */
type Preload = () => Promise<boolean>;

/** The time that a page gets to load its data before the code of its links is preloaded. */
const DELAY_MS = 1000;

/** The delay after a failure, for example without a connection. It doubles with each further failure. */
const RETRY_DELAY_MS = 5000;

/**
 * After this many failures in a row, which take about 40 minutes, preloading stops until the next link is
 * added. The files may be gone, because the server has a newer version of the app.
 */
const MAX_FAILURES = 10;

const added = new Set<Preload>();
const waiting: Preload[] = [];

/** The earliest time at which preloading continues, as returned by `performance.now()`. */
let nextTime = 0;

/** The number of failures since the last success, or since a link was added. */
let failures = 0;

/** Ends the current delay, so that `preloadWaiting` reads `nextTime` again. */
let endDelay = (): void => {};

/** Whether `preloadWaiting` is running. Also true before `startPreloading`, so that nothing loads until then. */
let isBusy = true;

const preloadWaiting = async (): Promise<void> => {
  isBusy = true;
  while (waiting.length > 0 && failures < MAX_FAILURES) {
    const delay = nextTime - performance.now();
    if (delay > 0) {
      await new Promise<void>((resolve) => {
        endDelay = resolve;
        setTimeout(resolve, delay);
      });
    } else {
      await waitForIdle();
      // The latest links come first, because they belong to the page that is open now.
      const preload = waiting.pop();
      if (!preload || (await preload())) failures = 0;
      else {
        // Moves the failed code behind the rest, so that a single missing file doesn't block the others.
        waiting.unshift(preload);
        nextTime = performance.now() + RETRY_DELAY_MS * 2 ** failures;
        failures += 1;
      }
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
  // Otherwise, the link would have to wait until the next retry, which can be 20 minutes away.
  failures = 0;
  nextTime = performance.now() + DELAY_MS;
  endDelay();
  if (!isBusy) void preloadWaiting();
};
