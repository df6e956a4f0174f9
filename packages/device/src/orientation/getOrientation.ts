import type { Orientation } from "./types";

/**
 * The upward direction as measured by the phone, in units of gravity. `x` points to the right along the phone's short side, and
 * `y` points up along its long side.
 */
type UpVector = { x: number; y: number };

const MIN_TILT = 0.4;
/**
 * Minimum ratio between `x` and `y`, or `y` and `x`, for a clear orientation. The phone may be tilted by up to 30 degrees. If it
 * is tilted further, the previous orientation is kept, so that the screen doesn't flip back and forth.
 */
const MIN_AXIS_RATIO = 1.73;

/** Returns how the phone is held. If it lies flat, upside down or diagonally, the previous orientation is kept. */
export const getOrientation = ({ x, y }: UpVector, previous: Orientation): Orientation => {
  if (Math.hypot(x, y) < MIN_TILT) return previous;
  if (Math.abs(x) > MIN_AXIS_RATIO * Math.abs(y)) return x > 0 ? "LANDSCAPE-RIGHT" : "LANDSCAPE-LEFT";
  return y > MIN_AXIS_RATIO * Math.abs(x) ? "PORTRAIT" : previous;
};
