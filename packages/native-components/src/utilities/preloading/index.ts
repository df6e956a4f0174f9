import { waitForIdle } from "../idle";

/** Loads the code of a screen or a modal. */
type Preload = () => Promise<void>;

/** How long a page has time to load its data before the code of its links is preloaded. */
const DELAY_MS = 1000;

const queued = new Set<Preload>();
let start = (): void => {};
let queue = new Promise<void>((resolve) => {
  start = resolve;
});

/** Starts the queue. It waits until then, because the first screen would load more slowly otherwise. */
export const startPreloading = (): void => start();

/**
 * Preloads the code of a screen or a modal that the user can open from the current page. The queue loads one
 * after the other while the app is idle, so that the page stays fast.
 */
export const preloadWhenIdle = (preload: Preload): void => {
  if (queued.has(preload)) return;
  queued.add(preload);
  const delay = new Promise((resolve) => setTimeout(resolve, DELAY_MS));
  queue = queue
    .then(() => delay)
    .then(waitForIdle)
    .then(preload);
};
