/**
 * How the phone is held. "LEFT" and "RIGHT" are named after the screen's orientation: if the screen is locked to the value that
 * the phone reports, its content is upright.
 */
export type Orientation = "PORTRAIT" | "LANDSCAPE-LEFT" | "LANDSCAPE-RIGHT";

/** "LANDSCAPE" allows both landscape orientations. The screen then turns with the phone. */
export type OrientationLock = Orientation | "LANDSCAPE";

export type OrientationService = {
  /** Returns how the phone is held. While it lies flat, the previous orientation is kept. */
  getCurrent: () => Orientation;
  /** Reports each change in how the phone is held until the returned function is called, even while the screen is locked. */
  listen: (onChange: (orientation: Orientation) => void) => () => void;
  /** Locks the screen until the returned function is called. If there are several locks, the latest one applies. */
  lock: (orientation: OrientationLock) => () => void;
};
