const MAX_WAIT_MS = 1000;
const FALLBACK_DELAY_MS = 200;
/** The longest time between two frames. */
const FRAME_DURATION_MS = 17;

/** Calls back once there is nothing more urgent to do, unless the returned function is called before. */
export const runWhenIdle = (onIdle: () => void): (() => void) => {
  // Some browsers never tell when they are idle.
  if (!("requestIdleCallback" in globalThis)) {
    const timer = setTimeout(onIdle, FALLBACK_DELAY_MS);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(onIdle, { timeout: MAX_WAIT_MS });
  return () => cancelIdleCallback(request);
};

/** Settles once nothing moves on screen: between the frames of someone's scrolling there is no time for anything long. */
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
