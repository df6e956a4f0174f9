type Tap = {
  readonly pageX: number;
  readonly pageY: number;
  /** When the finger left the screen, in milliseconds. */
  readonly time: number;
};

/** Milliseconds from the end of a tap to that of the second one of a double tap. */
const DOUBLE_TAP_TIME = 400;

/** Points by which a finger misses its last place. */
const DOUBLE_TAP_DISTANCE = 24;

let lastTap: Tap | undefined;

/**
 * Whether a finger taps the place of its last tap again, soon after that. Such a tap isn't the last one for the next, or
 * else only the first of several quick ones in a row would count.
 */
export const isRepeatedTap = (tap: Tap): boolean => {
  const isRepeated =
    lastTap !== undefined &&
    tap.time - lastTap.time < DOUBLE_TAP_TIME &&
    Math.hypot(tap.pageX - lastTap.pageX, tap.pageY - lastTap.pageY) <= DOUBLE_TAP_DISTANCE;
  if (!isRepeated) lastTap = tap;
  return isRepeated;
};
