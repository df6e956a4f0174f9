import type { Orientation } from "./types";

/** Up as the phone feels it, in parts of gravity along its short side (x, to the right) and its long side (y, to the top). */
type Up = { x: number; y: number };

const FLAT = 0.4;
/** Within 30 degrees of a side; between the sides nothing changes, so that the screen doesn't flutter. */
const CLEARLY = 1.73;

/** How the phone is held. Lying flat, upside down or askew it keeps the orientation that it had. */
export const getOrientation = ({ x, y }: Up, previous: Orientation): Orientation => {
  if (Math.hypot(x, y) < FLAT) return previous;
  if (Math.abs(x) > CLEARLY * Math.abs(y)) return x > 0 ? "LANDSCAPE-RIGHT" : "LANDSCAPE-LEFT";
  return y > CLEARLY * Math.abs(x) ? "PORTRAIT" : previous;
};
