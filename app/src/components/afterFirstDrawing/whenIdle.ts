const LONGEST_WAIT = 1000;
const TIME_TO_DRAW = 200;

/** Calls back once there is nothing more urgent to do, unless the returned function is called before. */
export const whenIdle = (onIdle: () => void): (() => void) => {
  // Some browsers never tell when they are idle.
  if (!("requestIdleCallback" in globalThis)) {
    const timer = setTimeout(onIdle, TIME_TO_DRAW);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(onIdle, { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(request);
};
