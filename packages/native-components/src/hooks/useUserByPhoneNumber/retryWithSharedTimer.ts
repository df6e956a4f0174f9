const FIRST_PAUSE = 15_000;
const MAX_PAUSE = 240_000;

const unanswered = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

const scheduleRetries = (pause: number) => {
  timer = setTimeout(() => {
    for (const ask of unanswered) ask();
    scheduleRetries(Math.min(2 * pause, MAX_PAUSE));
  }, pause);
};

/**
 * Asks again and again until the returned function is called. All rows of a list share one timer, whose pauses grow: a server
 * that refuses a hundred of them isn't helped by more.
 */
export const retryWithSharedTimer = (ask: () => void): (() => void) => {
  if (!unanswered.size) scheduleRetries(FIRST_PAUSE);
  unanswered.add(ask);
  return () => {
    unanswered.delete(ask);
    if (!unanswered.size) clearTimeout(timer);
  };
};
