type Tap = {
  readonly pageX: number;
  readonly pageY: number;
  /** The time at which the finger left the screen, in milliseconds. */
  readonly time: number;
};

/** The maximum time between the two taps of a double tap, in milliseconds. */
const DOUBLE_TAP_MS = 400;

/** The maximum distance between the two taps of a double tap, in points. */
const DOUBLE_TAP_DISTANCE = 24;

let lastTap: Tap | undefined;

/**
 * Returns whether a tap repeats the last one, at the same place and soon after it. Only stores a tap that
 * doesn't. Otherwise, only the first of several quick taps would count.
 */
export const isRepeatedTap = (tap: Tap): boolean => {
  const isRepeated =
    lastTap !== undefined &&
    tap.time - lastTap.time < DOUBLE_TAP_MS &&
    Math.hypot(tap.pageX - lastTap.pageX, tap.pageY - lastTap.pageY) <= DOUBLE_TAP_DISTANCE;
  if (!isRepeated) lastTap = tap;
  return isRepeated;
};
