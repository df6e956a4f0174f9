/** How the phone is held. To show the content upright, lock the screen to the same value. */
export type Orientation = "PORTRAIT" | "LANDSCAPE-LEFT" | "LANDSCAPE-RIGHT";

/** "LANDSCAPE" allows both landscape orientations. The screen then turns with the phone. */
export type OrientationLock = Orientation | "LANDSCAPE";

export type OrientationService = {
  /** Returns how the phone is held. While it lies flat, the previous orientation is kept. */
  getCurrent: () => Orientation;
  /**
   * Calls `onChange` whenever the user holds the phone differently, even while the screen is locked. Ends
   * when the returned function is called.
   */
  listen: (onChange: (orientation: Orientation) => void) => () => void;
  /**
   * Locks the screen until the returned function is called. If there are several locks, the latest one
   * applies.
   */
  lock: (orientation: OrientationLock) => () => void;
};
