/** The landscape names follow the screen: one that is locked to the orientation in which the phone is held is upright. */
export type Orientation = "PORTRAIT" | "LANDSCAPE-LEFT" | "LANDSCAPE-RIGHT";

/** "LANDSCAPE" turns with the phone from one side to the other. */
export type OrientationLock = Orientation | "LANDSCAPE";

export type OrientationService = {
  /** How the phone is held now. Lying flat it keeps the orientation that it had. */
  getCurrent: () => Orientation;
  /** Reports how the phone is held, also while the screen is locked, until the returned function is called. */
  listen: (onChange: (orientation: Orientation) => void) => () => void;
  /** Holds the screen until the returned function is called. Of several locks the latest counts. */
  lock: (orientation: OrientationLock) => () => void;
};
