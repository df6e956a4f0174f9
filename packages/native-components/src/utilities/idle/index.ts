const MAX_WAIT_MS = 1000;
const FALLBACK_DELAY_MS = 200;
/** The time between two frames. While something on the screen is moving, the app is never idle for longer. */
const FRAME_DURATION_MS = 17;

/**
 * Calls `onIdle` once the app is idle, or after `MAX_WAIT_MS` at the latest. Returns a function that cancels
 * the call.
 */
export const runWhenIdle = (onIdle: () => void): (() => void) => {
  // Some browsers can't report when they are idle. There, wait for a fixed time instead.
  if (!("requestIdleCallback" in globalThis)) {
    const timer = setTimeout(onIdle, FALLBACK_DELAY_MS);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(onIdle, { timeout: MAX_WAIT_MS });
  return () => cancelIdleCallback(request);
};

/**
 * Resolves once nothing on the screen is moving. Long tasks should wait for this, because they would make
 * scrolling stutter.
 */
export const waitForIdle = (): Promise<void> =>
  new Promise((resolve) => {
    if (!("requestIdleCallback" in globalThis)) {
      setTimeout(resolve, FALLBACK_DELAY_MS);
      return;
    }
    const checkIdleTime = () => {
      requestIdleCallback((deadline) =>
        deadline.timeRemaining() > FRAME_DURATION_MS ? resolve() : checkIdleTime(),
      );
    };
    checkIdleTime();
  });
