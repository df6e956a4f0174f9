export type Position = { latitude: number; longitude: number };

export type WatchOptions = {
  /** Requests a more accurate position, which uses more battery. */
  isPrecise?: boolean;
};

/** Conditions under which the phone's last known position is good enough, so that it needn't find a new one. */
type PositionRequirements = {
  /** In milliseconds. */
  maxAge: number;
  /** Maximum error in metres. */
  requiredAccuracy?: number;
};

export type LocationService = {
  /**
   * Reports the phone's position and each change until the returned function is called. A watch that starts without the
   * permission never reports anything, even if the permission is granted later.
   */
  watchPosition: (onPosition: (position: Position) => void, options?: WatchOptions) => () => void;
  /**
   * Returns the phone's position. Without `requirements`, it may be some minutes old. Rejects without the permission, or if the
   * phone can't find its position.
   */
  getPosition: (requirements?: PositionRequirements) => Promise<Position>;
};
