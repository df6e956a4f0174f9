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
 * Asks again and again until the returned function is called. All rows of a list share one timer, whose pauses grow: a server
 * that refuses a hundred of them isn't helped by more.
 */
export const retryWithSharedTimer = (retry: () => void): (() => void) => {
  if (!pendingRetries.size) scheduleRetries(FIRST_DELAY_MS);
  pendingRetries.add(retry);
  return () => {
    pendingRetries.delete(retry);
    if (!pendingRetries.size) clearTimeout(timer);
  };
};
