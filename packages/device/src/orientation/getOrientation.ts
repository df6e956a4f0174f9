import type { Orientation } from "./types";

/** Up as the phone feels it, in parts of gravity along its short side (x, to the right) and its long side (y, to the top). */
type UpVector = { x: number; y: number };

const MIN_TILT = 0.4;
/** Within 30 degrees of a side; between the sides nothing changes, so that the screen doesn't flutter. */
const MIN_AXIS_RATIO = 1.73;

/** How the phone is held. Lying flat, upside down or askew it keeps the orientation that it had. */
export const getOrientation = ({ x, y }: UpVector, previous: Orientation): Orientation => {
  if (Math.hypot(x, y) < MIN_TILT) return previous;
  if (Math.abs(x) > MIN_AXIS_RATIO * Math.abs(y)) return x > 0 ? "LANDSCAPE-RIGHT" : "LANDSCAPE-LEFT";
  return y > MIN_AXIS_RATIO * Math.abs(x) ? "PORTRAIT" : previous;
};
