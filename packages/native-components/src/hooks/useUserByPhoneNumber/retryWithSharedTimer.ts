const FIRST_DELAY_MS = 15_000;
const MAX_DELAY_MS = 240_000;

const pendingRetries = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

const scheduleRetries = (delay: number) => {
  timer = setTimeout(() => {
    for (const retry of pendingRetries) retry();
    scheduleRetries(Math.min(2 * delay, MAX_DELAY_MS));
  }, delay);
};

/**
 * Calls `retry` again and again, until the returned function is called. The time between the calls grows. All
 * rows of a list share one timer, so that they don't overload a server that is already rejecting their
 * requests.
 */
export const retryWithSharedTimer = (retry: () => void): (() => void) => {
  if (!pendingRetries.size) scheduleRetries(FIRST_DELAY_MS);
  pendingRetries.add(retry);
  return () => {
    pendingRetries.delete(retry);
    if (!pendingRetries.size) clearTimeout(timer);
  };
};
