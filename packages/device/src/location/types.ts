export type Position = { latitude: number; longitude: number };

/** A position with its estimated error in meters. */
export type MeasuredPosition = Position & { accuracy: number };

export type WatchOptions = {
  /** Whether to request a more accurate position, which uses more battery. */
  isPrecise?: boolean;
};

/**
 * Requirements for the phone's last known position. If the position doesn't meet them, the phone finds a new
 * one.
 */
type PositionRequirements = {
  /** Maximum age in milliseconds. */
  maxAge: number;
  /** Maximum error in meters. */
  requiredAccuracy?: number;
};

export type LocationService = {
  /**
   * Calls `onPosition` with the phone's position, and again after each change, until the returned function is
   * called. Request the location permission first. Otherwise, nothing is ever reported, even if the
   * permission is granted later.
   */
  watchPosition: (onPosition: (position: Position) => void, options?: WatchOptions) => () => void;
  /**
   * Returns the phone's position. Without `requirements`, the position may be several minutes old. If the user
   * only shares an approximate position, it can be kilometers off, whatever the `requirements`. Rejects if
   * the permission is missing or the phone can't find its position.
   */
  getPosition: (requirements?: PositionRequirements) => Promise<MeasuredPosition>;
};
