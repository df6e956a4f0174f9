import type { Orientation } from "./types";

/**
 * The upward direction that the phone measures, in units of gravity. `x` points to the right along the
 * phone's short side. `y` points up along its long side.
 */
type UpVector = { x: number; y: number };

const MIN_TILT = 0.4;
/**
 * How many times larger `x` has to be than `y`, or `y` than `x`, for a clear orientation. This value allows a
 * tilt of up to 30 degrees. Beyond that, the previous orientation is kept, so that the screen doesn't flip
 * back and forth.
 */
const MIN_AXIS_RATIO = 1.73;

/**
 * Returns how the phone is held. If it lies flat, upside down or diagonally, the previous orientation is
 * kept.
 */
export const getOrientation = ({ x, y }: UpVector, previous: Orientation): Orientation => {
  if (Math.hypot(x, y) < MIN_TILT) return previous;
  if (Math.abs(x) > MIN_AXIS_RATIO * Math.abs(y)) return x > 0 ? "LANDSCAPE-RIGHT" : "LANDSCAPE-LEFT";
  return y > MIN_AXIS_RATIO * Math.abs(x) ? "PORTRAIT" : previous;
};
