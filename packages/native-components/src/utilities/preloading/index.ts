import { waitForIdle } from "../idle";

/** Loads the code of a screen or a modal. */
type Preload = () => Promise<void>;

const queued = new Set<Preload>();
let start = (): void => {};
let queue = new Promise<void>((resolve) => {
  start = resolve;
});

/** Starts the queue. It waits until then, because the first screen would load more slowly otherwise. */
export const startPreloading = (): void => start();

/**
 * Preloads the code of a screen or a modal that the user may open next. The queue loads one after the other,
 * while the app is idle, so that the current screen stays fast.
 */
export const preloadWhenIdle = (preload: Preload): void => {
  if (queued.has(preload)) return;
  queued.add(preload);
  queue = queue.then(waitForIdle).then(preload);
};
