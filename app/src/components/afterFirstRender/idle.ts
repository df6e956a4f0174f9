const MAX_WAIT_MS = 1000;
const FALLBACK_DELAY_MS = 200;
/** The longest idle time between two frames. If there is more, nothing on the screen is moving. */
const FRAME_DURATION_MS = 17;

/** Calls `onIdle` once the app is idle, or after `MAX_WAIT_MS` at the latest. The returned function cancels the call. */
export const runWhenIdle = (onIdle: () => void): (() => void) => {
  // Not all browsers report when they are idle.
  if (!("requestIdleCallback" in globalThis)) {
    const timer = setTimeout(onIdle, FALLBACK_DELAY_MS);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(onIdle, { timeout: MAX_WAIT_MS });
  return () => cancelIdleCallback(request);
};

/**
 * Resolves once nothing on the screen is moving. While the user scrolls, the time between two frames is too short for a long
 * task.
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
