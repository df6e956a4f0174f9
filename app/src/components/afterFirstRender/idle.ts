const MAX_WAIT_MS = 1000;
const FALLBACK_DELAY_MS = 200;
/** The time between two frames. While something on the screen is moving, the app is never idle for longer than this. */
const FRAME_DURATION_MS = 17;

/** Calls `onIdle` once the app is idle, or after `MAX_WAIT_MS` at the latest. The returned function cancels the call. */
export const runWhenIdle = (onIdle: () => void): (() => void) => {
  // Not all browsers report when they are idle, so wait for a fixed time there.
  if (!("requestIdleCallback" in globalThis)) {
    const timer = setTimeout(onIdle, FALLBACK_DELAY_MS);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(onIdle, { timeout: MAX_WAIT_MS });
  return () => cancelIdleCallback(request);
};

/**
 * Resolves once nothing on the screen is moving. Long tasks have to wait for this: while the user scrolls, they wouldn't fit
 * between two frames, and the screen would stutter.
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
